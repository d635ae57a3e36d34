import { MemberGender } from '@/common/enums/member'
import { closeCoveredPages, getCurrentPages } from '@/platform/navigation/router'
import { getPushId } from '@/platform/partners/push'
import { captureException } from '@/services/errorReporter'
import { getProfile } from '@/services/member/memberAccount'
import type { PassportsMemberLogin } from '@/services/member/passport'
import { postJPushDevices } from '@/services/messages/pushDevice'
import { noteLogin } from '@/services/request/changes'
import { getCurrentSubsite } from '@/store/selectors'
import { type Profile, PROFILE_SAVE } from '@/store/slices/profile'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch, getState } from '@/store/store'
import { getMyProfileByTenant } from '@/store/tenant'

import { logoutMember, saveMember } from '../member/member'
import { initMemberCard } from '../member/memberCard'
import { rememberCurrent } from '../rememberCurrent'
import { insist, tryAgainLater } from '../serverOutage'
import { memberAge, Sensors } from '../tracking/analytics'

/** What a new member has told of themselves. */
export interface NewMemberProfile {
  name?: string
  birthday?: string
  gender?: MemberGender
  subsiteName?: string
}

const genders: Partial<Record<MemberGender, string>> = {
  [MemberGender.Female]: '女',
  [MemberGender.Male]: '男',
}

/** Introduces a new member to the analytics service: `whole`, or with what a login by phone tells. */
function introduceMember(memberId: number, profile: Profile, given: NewMemberProfile, whole: boolean) {
  const { name = '', birthday = '', gender, subsiteName } = given
  const known = {
    userid: String(memberId),
    regOrgname: subsiteName || getCurrentSubsite()?.subsiteName,
    mobile: profile.mobile,
  }
  if (whole)
    Sensors.profileSetOnce({
      ...known,
      regTime: profile.regTime,
      memberInterest: [''],
      memberCardno: getState().memberCard.entity?.cardNo,
      birthday,
      memberName: name,
      gender: (gender && genders[gender]) ?? '',
    })
  else Sensors.profileSet(known)
  Sensors.profileSet({ memberAge: memberAge(birthday) })
}

/** The login goes on without it: messages are read in the app too. */
const registerForPush = () => getPushId().then(postJPushDevices).catch(captureException)

/**
 * Makes the person who has logged in or registered the member of the app. Resolves when their profile is there;
 * they are logged in also when it fails, and it is asked for again then.
 */
export async function initMemberDataV2(
  login: PassportsMemberLogin,
  given?: NewMemberProfile,
  silent = false,
) {
  for (const key of [StorageKey.ShareCode, StorageKey.OpenBoxActivityId]) {
    $Storage.remove(key).catch(captureException)
  }
  const { entity: last } = getState().member
  if (last) dispatch(logoutMember())
  // What the last member has typed is not for the next one, who goes back to the profile.
  const others = getCurrentPages().filter(({ path }) => path !== getMyProfileByTenant())
  if (last && last.id !== login.memberId) closeCoveredPages(others.map(({ key }) => key))
  noteLogin()
  dispatch(saveMember({ id: login.memberId, isNewMember: login.newMember, pic: login.avatarUrl, ...login }))
  void registerForPush()
  dispatch(initMemberCard()).catch(captureException)

  const isCurrent = rememberCurrent('member')
  async function loadProfile() {
    if (!isCurrent()) return
    const { data: profile } = await getProfile()
    if (!isCurrent()) return
    dispatch({ type: PROFILE_SAVE, payload: profile })
    if (login.newMember) introduceMember(login.memberId, profile, given ?? {}, silent)
  }
  try {
    await loadProfile()
  } catch (error) {
    tryAgainLater(() => void insist(loadProfile, 1), 1)
    throw error
  }
}
