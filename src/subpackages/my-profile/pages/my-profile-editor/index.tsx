import { useLoad } from '@/components/hooks/useLoad'
import { LoadFailure } from '@/components/states/LoadFailure'
import { useEarnsByProfile } from '@/design/member/completeProfile/useEarnsByProfile'
import { CompleteProfileWrap } from '@/features/member/completeProfile/CompleteProfileWrap'
import type { FormValues } from '@/features/member/profileForm/field'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { useSettingVisit } from '@/page-shell/useSettingVisit'
import { MemberError } from '@/platform/MemberError'
import { Loading } from '@/platform/overlays/sharedLoading'
import { captureException } from '@/services/errorReporter'
import { getMaskMembersInfo, getMemberProfileItems } from '@/services/member/memberAccount'
import { useStore } from '@/store/store'

import { settingsPage } from '../../settingsPage'
import { CompleteInfoWithOpenCardPro } from './CompleteInfoWithOpenCardPro'
import { toData } from './memberInfo'
import { lockFilled, profileFields } from './profileFields'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/my-profile/pages/my-profile-editor/index': { goBack?: 'productDetail'; from?: 'my-profile' }
  }
}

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

  /** The form may have been open for hours, and nothing that was saved on another phone may be replaced. */
  async function checkFields(typed: FormValues) {
    const { values, ...latest } = await loadForm()
    if (JSON.stringify(latest.fields) === JSON.stringify(form.data?.fields)) return
    const kept = latest.fields.map(({ name, readOnly }) => [name, (readOnly ? values : typed)[name]])
    await form.change(async () => ({ ...latest, values: Object.fromEntries(kept) }))
    throw new MemberError('资料已更新，请核对')
  }

  if (form.failed) return <LoadFailure error={form.error} onRetry={form.reload} />
  if (!form.data) return null
  return (
    <>
      {earnsReward && <CompleteProfileWrap hiddenButton />}
      <CompleteInfoWithOpenCardPro
        key={JSON.stringify(form.data.fields)}
        {...form.data}
        hasCompleteActivity={earnsReward}
        checkFields={checkFields}
      />
    </>
  )
}

export default settingsPage(PersonalInfo, {
  navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
  page: { enableBackgroundImage: true },
})
