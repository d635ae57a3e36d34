import { CompleteProfileActivityStatus, CompleteProfilePopupCheckStatus } from '@/common/enums/member'
import { getImproveInformationRewardEligibility } from '@/services/member/memberAccount'
import { checkLogin } from '@/store/selectors'
import { dispatch, getState } from '@/store/store'

import { memoizeForCurrent, rememberCurrent } from '../rememberCurrent'
import { saveCompleteProfileStatus } from './profile'

const { UnCheck, Incomplete, Completed } = CompleteProfileActivityStatus
const { UnCheck: PopupUnCheck, True, False } = CompleteProfilePopupCheckStatus

const askEligibility = memoizeForCurrent(getImproveInformationRewardEligibility)

const currentStatus = () => getState().profile.completeProfileStatus

/**
 * Whether completing the profile still earns the member a reward. The back end is asked once for each mall, or
 * each time with `force`; `updatePopup` keeps the answer for the popup that invites to it.
 */
export async function checkCompleteProfileStatus(force = false, updatePopup = false) {
  if (!checkLogin()) return false
  const isCurrent = rememberCurrent('member', 'subsite')
  const { activityStatus } = currentStatus()
  const ask = force || activityStatus === UnCheck
  const earns = ask ? (await askEligibility()).data : activityStatus === Incomplete
  if (!isCurrent()) return false
  const popupCheckStatus = earns ? True : False
  dispatch(
    saveCompleteProfileStatus({
      activityStatus: earns ? Incomplete : Completed,
      popupCheckStatus: updatePopup ? popupCheckStatus : currentStatus().popupCheckStatus,
    }),
  )
  return earns
}

export function resetCompleteProfileStatusOnSubsiteChange() {
  const { popupCheckStatus } = currentStatus()
  dispatch(
    saveCompleteProfileStatus({
      activityStatus: UnCheck,
      popupCheckStatus: popupCheckStatus === False ? PopupUnCheck : popupCheckStatus,
    }),
  )
}

export function resetCompleteProfileStatusLogout() {
  dispatch(saveCompleteProfileStatus({ activityStatus: UnCheck, popupCheckStatus: PopupUnCheck }))
}
