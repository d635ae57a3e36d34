import { useRef } from 'react'

import { sleep } from '@/common/pure/promises'
import { useAfterLoad } from '@/components/hooks/useAfterLoad'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { openProfileEditor } from '@/features/member/completeProfile/openProfileEditor'
import { useIsOnTop } from '@/page-shell/useIsOnTop'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { showToast } from '@/platform/overlays/toast'
import { getMemberMineCertification } from '@/services/member/memberAccount'
import { type BirthdayGift, getBirthdayCaringActivities } from '@/services/member/memberGift'
import { getServerMessage } from '@/services/request/errorMessages'
import { requestErrorHandler } from '@/session/requestErrorHandler'

interface Answer {
  gift?: BirthdayGift
  lacksBirthday: boolean
}

/** The member's gift of this year. Whoever has told no birthday is sent to do so, once. */
export function useBirthdayGift() {
  const isLoggedIn = useIsLoggedIn()
  const wasSentToProfile = useRef(false)
  const isOnTop = useIsOnTop()

  async function askForBirthday() {
    if (wasSentToProfile.current) return navigateBackIncludeHome()
    showToast({ title: '请完善会员信息' })
    await sleep(500)
    if (wasSentToProfile.current || !isOnTop()) return
    wasSentToProfile.current = true
    openProfileEditor()
  }

  async function onFailure(error: unknown) {
    requestErrorHandler(error, '接口错误')
    if (getServerMessage(error) !== '会员生日礼活动不存在') return
    await sleep(400)
    if (isOnTop()) navigateBackIncludeHome()
  }

  async function loadGift(signal: AbortSignal): Promise<Answer> {
    const { data: member } = await getMemberMineCertification()
    const present = load.data?.gift
    if (signal.aborted || !member?.certification?.birthday) return { gift: present, lacksBirthday: true }
    const { data } = await getBirthdayCaringActivities()
    return { gift: data[0] ?? present, lacksBirthday: false }
  }

  const load = useLoadOnShow(isLoggedIn && loadGift, [], onFailure)
  useLoadingIndicator(load.loading && !load.data)
  useAfterLoad(load, ({ lacksBirthday }) => lacksBirthday && askForBirthday())
  const gift = load.data?.gift
  return { gift, failed: !!load.error && !gift, error: load.error, reload: load.reload }
}
