import { useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { scanCode } from '@/platform/media/scanner'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { putQrCode, type ScanCreditResult } from '@/services/receipts/selfCrediting'
import { isRefusal } from '@/services/request/errorMessages'
import { requestErrorHandler } from '@/session/requestErrorHandler'

export function useScanCrediting() {
  const [result, setResult] = useState<ScanCreditResult>()
  const scan = useAction(async () => {
    const code = await scanCode()
    if (!code) return
    try {
      const { data } = await showLoadingWhile({ title: '加载中' }, () => putQrCode(code))
      setResult(data || {})
    } catch (error) {
      requestErrorHandler(error, isRefusal(error) ? '未找到相关订单' : undefined, (message) =>
        setResult({ point: null, message }),
      )
    }
  })
  return { scan: scan.run, result, clear: () => setResult(undefined) }
}
