import { useEffect } from 'react'

import { usePageEvents, usePageInstance } from '@/platform/PageHost'
import { getCurrentPages } from '@/platform/router'
import { captureException } from '@/services/errorReporter'

/** The member sees the page first, and the page's own parts load first. */
const DELAY = 1000

const loadGift = async () =>
  (await import('@/page-shell/popups/NewMemberGiftController')).newMemberGiftController
const loadAds = () => import('@/page-shell/popups/showPopupAds')

/** What the operator lays over a page once it shows: the invitation to register, and an advert for this page. */
export function usePagePopups(pageName: string, isReady: boolean) {
  const { key } = usePageInstance()
  useEffect(() => {
    if (!isReady) return
    async function ask() {
      const gift = await loadGift()
      if (getCurrentPages().at(-1)?.key === key) gift.register()
      await (await loadAds()).showPopupAdsIfNeeded(pageName, key)
    }
    const timer = setTimeout(() => ask().catch(captureException), DELAY)
    return () => clearTimeout(timer)
  }, [isReady, pageName, key])
  usePageEvents({ unload: () => void loadGift().then((gift) => gift.destroy(key), captureException) })
}
