import { useEffect, useRef, useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { useChannelEvent } from '@/components/hooks/useChannelEvent'
import { useLoad } from '@/components/hooks/useLoad'
import {
  trackBrandpageClick,
  type TrackedMerchant,
  trackFollowChange,
} from '@/features/merchants/trackMerchant'
import { unfollowMerchant } from '@/features/merchants/unfollowMerchant'
import { eventCenter } from '@/platform/events'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { isPageShown } from '@/platform/navigation/pageLife'
import { showToast } from '@/platform/overlays/toast'
import { useLatest } from '@/platform/useLatest'
import { captureException } from '@/services/errorReporter'
import { getFavoriteMerchantsStatus, postFavoriteMerchants } from '@/services/merchants/merchantFollow'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { MerchantPageClickType } from '@/session/tracking/analyticsVocabulary'
import { Events } from '@/store/events'
import { checkLogin } from '@/store/selectors'
import { useStore } from '@/store/store'

/** Whether the member follows the merchant, and the tap that changes it. A visitor's tap is taken up after the login. */
export function useFollow(merchantId: number, merchant: TrackedMerchant = {}, onFollow?: () => void) {
  const page = usePageInstance()
  const memberId = useStore((state) => state.member.entity?.id)
  const status = useLoad<boolean | undefined>(
    !!memberId &&
      !!merchantId &&
      (async () => (await getFavoriteMerchantsStatus([merchantId])).data?.[0]?.status),
    [memberId, merchantId],
    captureException,
    { keep: true },
  )
  const setFollowed = (isFollowed: boolean) => status.change(async () => isFollowed)

  async function follow() {
    trackFollowChange(merchant, 'add')
    onFollow?.()
    const { data } = await postFavoriteMerchants({ merchantId })
    if (data) {
      await setFollowed(true)
      showToast({ title: '关注成功', icon: 'success' })
    }
    trackBrandpageClick(merchant, MerchantPageClickType.Collect)
  }

  const toggle = useAction(async () => {
    if (!status.data) await follow()
    else if (await unfollowMerchant(merchantId, merchant)) await setFollowed(false)
  }, captureException)

  const hasLedToLogin = useRef(false)
  const [loginReturns, setLoginReturns] = useState(0)
  useChannelEvent(eventCenter, Events.MerchantDidShow, () => {
    if (!hasLedToLogin.current || !isPageShown(page.key)) return
    hasLedToLogin.current = false
    if (checkLogin()) setLoginReturns((count) => count + 1)
  })

  const replayed = useRef(0)
  const replay = useLatest(() => {
    replayed.current = loginReturns
    if (status.data !== undefined) void toggle.run()
  })
  useEffect(() => {
    if (loginReturns > replayed.current && !status.loading) replay()
  }, [loginReturns, status.loading, replay])

  function onPress() {
    if (memberId) return void toggle.run()
    hasLedToLogin.current = true
    navigateToLoginByTenant()
  }
  return { isFollowed: !!status.data, onPress }
}
