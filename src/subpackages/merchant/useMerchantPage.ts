import { useEffect } from 'react'

import { useAfterLoad } from '@/components/hooks/useAfterLoad'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { MemberError } from '@/platform/MemberError'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { captureException } from '@/services/errorReporter'
import { getMerchantInfo } from '@/services/merchants/merchant'
import { useSubsiteListFailure } from '@/session/mall/subsiteListFailure'
import { Sensors } from '@/session/tracking/analytics'
import { MerchantPageSource } from '@/session/tracking/analyticsLabels'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { PRODUCT_SAVE } from '@/store/slices/merchantProduct'
import { dispatch, useStore } from '@/store/store'

import { loadMerchantPage } from './loadMerchantPage'

const once = { keep: true }

/** The page that the address names, loaded once: its blocks look after logins and changes of mall themselves. */
export function useMerchantPage() {
  const query = usePageQuery<'/subpackages/merchant/index'>()
  const { code, merchantPageSource = '' } = query
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  const noSubsite = useSubsiteListFailure()
  const scanned = useScannedCode(code)
  const page = useLoad(
    !code && !!subsiteId && (() => loadMerchantPage(query, subsiteId)),
    [],
    captureException,
    once,
  )
  const { loading, failed, error, reload } = code ? scanned : page
  useLoadingIndicator(loading)

  useEffect(() => {
    if (!code) dispatch({ type: PRODUCT_SAVE, payload: null })
  }, [code])

  const settings = page.data?.settings
  useEffect(() => {
    if (!settings) return
    Sensors.track(SensorsEvent.BrandpageView, {
      brandpage_name: settings.name,
      brandpage_source: MerchantPageSource[merchantPageSource] ?? '',
    })
  }, [settings, merchantPageSource])

  const ownFailure = failed ? { error, onRetry: reload } : undefined
  return { page: page.data, reload, failure: code || subsiteId ? ownFailure : noSubsite }
}

async function findMerchant(code: string) {
  const { data } = await getMerchantInfo(code)
  if (!data?.merchantId) throw new MemberError('没有找到这家店铺')
  return data
}

/** A page that was opened with a merchant's code gives way to that merchant's. */
function useScannedCode(code?: string) {
  const scanned = useLoad(!!code && (() => findMerchant(code)), [code], captureException, once)
  useAfterLoad(scanned, ({ merchantId, subsiteId }) =>
    appRouter.redirectTo({ url: pageUrl('/subpackages/merchant/index', { merchantId, subsiteId }) }),
  )
  return scanned
}
