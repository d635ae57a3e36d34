import { useLoad } from '@/components/hooks/useLoad'
import { LoadFailure } from '@/components/states/LoadFailure'
import { useEarnsByProfile } from '@/design/member/completeProfile/useEarnsByProfile'
import { CompleteProfileWrap } from '@/features/member/completeProfile/CompleteProfileWrap'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { useSettingVisit } from '@/page-shell/useSettingVisit'
import { Loading } from '@/platform/overlays/sharedLoading'
import { captureException } from '@/services/errorReporter'
import { getMaskMembersInfo, getMemberProfileItems } from '@/services/member/memberAccount'
import { useStore } from '@/store/store'

import { settingsPage } from '../../settingsPage'
import { CompleteInfoWithOpenCardPro } from './CompleteInfoWithOpenCardPro'
import { toData } from './memberInfo'
import { lockFilled, profileFields } from './profileFields'

async function loadForm() {
  Loading.on()
  try {
    const [info, items] = await Promise.all([getMaskMembersInfo(), getMemberProfileItems()])
    const oldData = info.data
    const fields = profileFields(items.data?.memberProfileItems ?? [])
    const values = toData(oldData, fields)
    return { fields: lockFilled(fields, values), values, oldData }
  } finally {
    Loading.off()
  }
}

/** Where a member tells, once, what the mall still wants to know. */
function PersonalInfo() {
  const memberId = useStore((state) => state.member.entity?.id)
  const earnsReward = useEarnsByProfile(true)
  const form = useLoad(memberId !== undefined && loadForm, [memberId], captureException, { keep: true })
  useLoginNeeded()
  useSettingVisit('完善信息')

  if (form.failed) return <LoadFailure error={form.error} onRetry={form.reload} />
  if (!form.data) return null
  return (
    <>
      {earnsReward && <CompleteProfileWrap hiddenButton />}
      <CompleteInfoWithOpenCardPro {...form.data} />
    </>
  )
}

export default settingsPage(PersonalInfo, {
  navigatorBar: { title: '个人信息', customOptions: { navigationBarBackgroundColor: 'transparent' } },
  page: { enableBackgroundImage: true },
})
