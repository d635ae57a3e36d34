import { useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { scanCode } from '@/platform/media/scanner'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { captureException } from '@/services/errorReporter'
import { putQrCode, type ScanCreditResult } from '@/services/receipts/selfCrediting'
import { getServerMessage, isAlreadyTold } from '@/session/requestErrorHandler'

async function credit(code: string): Promise<ScanCreditResult | undefined> {
  try {
    return (await showLoadingWhile({ title: '加载中' }, () => putQrCode(code))).data ?? {}
  } catch (error) {
    captureException(error)
    return isAlreadyTold(error) ? undefined : { point: null, message: getServerMessage(error) || '网络异常' }
  }
}

export function useScanCrediting() {
  const [result, setResult] = useState<ScanCreditResult>()
  const scan = useAction(
    async () => {
      const code = await scanCode()
      if (code) setResult(await credit(code))
    },
    // The scanner says in the member's words why it cannot open.
    (error) => showToast({ title: (error as Error).message }),
  )
  return { scan: scan.run, result, clear: () => setResult(undefined) }
}
