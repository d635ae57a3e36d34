import { useEffect, useRef } from 'react'

import { usePageOnTop } from '@/components/overlays/AbovePages'
import { usePageEvents, usePageInstance } from '@/platform/navigation/PageHost'
import { getCurrentPages } from '@/platform/navigation/router'
import { captureException } from '@/services/errorReporter'
import { useStore } from '@/store/store'

/** The member sees the page first, and the page's own parts load first. */
const DELAY = 1000

const loadGift = async () =>
  (await import('@/features/member/gifts/NewMemberGiftController')).newMemberGiftController
const loadAds = () => import('@/features/mall/popupAds/showPopupAds')

/** What the operator lays over a page once it shows in a mall: the invitation to register, and the page's advert. */
export function usePagePopups(pageName: string, isReady: boolean) {
  const { key } = usePageInstance()
  const onTop = usePageOnTop()
  const subsite = useStore((state) => state.subsite.entity?.id)
  const askedFor = useRef<number>(undefined)
  useEffect(() => {
    if (!isReady || !onTop || askedFor.current === subsite) return
    async function ask() {
      askedFor.current = subsite
      const gift = await loadGift()
      if (getCurrentPages().at(-1)?.key === key) gift.register()
      await (await loadAds()).showPopupAdsIfNeeded(pageName, key)
    }
    const timer = setTimeout(() => ask().catch(captureException), DELAY)
    return () => clearTimeout(timer)
  }, [isReady, onTop, subsite, pageName, key])
  usePageEvents({ unload: () => void loadGift().then((gift) => gift.destroy(key), captureException) })
}
