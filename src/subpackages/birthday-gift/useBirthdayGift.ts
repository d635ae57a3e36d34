import { useRef } from 'react'

import type { Load } from '@/components/hooks/useLoad'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { openProfileEditor } from '@/features/member/completeProfile/openProfileEditor'
import { useIsOnTop } from '@/page-shell/useIsOnTop'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { getMemberMineCertification } from '@/services/member/memberAccount'
import { type BirthdayGift, getBirthdayCaringActivities } from '@/services/member/memberGift'
import { getServerMessage, requestErrorHandler } from '@/session/requestErrorHandler'
import { useStore } from '@/store/store'

/** The member's gift of this year. Whoever has told no birthday is sent to do so, once. */
export function useBirthdayGift() {
  const canLoad = useStore((state) => !!state.subsite.entity && !!state.member.entity)
  const wasSentToProfile = useRef(false)
  const isOnTop = useIsOnTop()

  const later = (move: () => void, delay: number) => setTimeout(() => isOnTop() && move(), delay)

  function askForBirthday() {
    if (wasSentToProfile.current) {
      navigateBackIncludeHome()
      return
    }
    wasSentToProfile.current = true
    showToast({ title: '请完善会员信息' })
    later(openProfileEditor, 500)
  }

  async function loadGift(present: BirthdayGift | undefined) {
    const { data } = await showLoadingWhile({ title: '加载中' }, getBirthdayCaringActivities)
    return data[0] ?? present
  }

  function tellFailure(error: unknown) {
    requestErrorHandler(error, '接口错误')
    if (getServerMessage(error) === '会员生日礼活动不存在') later(navigateBackIncludeHome, 400)
  }

  const gift: Load<BirthdayGift | undefined> = useLoadOnShow(
    canLoad &&
      (async (signal) => {
        const { data } = await getMemberMineCertification()
        if (signal.aborted) return undefined
        if (data.certification?.birthday) return loadGift(gift.data)
        askForBirthday()
        return gift.data
      }),
    [],
    tellFailure,
  )
  return gift
}
