import { checkCompleteProfileStatus } from '@/app/session/completeProfile'
import { getState } from '@/app/store/store'
import { CompleteProfilePopupCheckStatus } from '@/common/enums/member'
import { modal } from '@/components/Modal'
import { useIsLoggedIn } from '@/components/useIsLoggedIn'
import { useLoad } from '@/components/useLoad'
import { CompleteProfilePopup } from '@/design/completeProfile/CompleteProfilePopup'
import { usePageInstance } from '@/platform/PageHost'
import { captureException } from '@/services/errorReporter'

/** Invites the member, once after each login, to complete the profile while that still earns a reward. */
export function useProfileInvitation(isReady: boolean) {
  const { key } = usePageInstance()
  const isLoggedIn = useIsLoggedIn()

  async function invite(signal: AbortSignal) {
    const { popupCheckStatus } = getState().profile.completeProfileStatus
    if (popupCheckStatus !== CompleteProfilePopupCheckStatus.UnCheck) return
    if (!(await checkCompleteProfileStatus(false, true)) || signal.aborted) return
    modal({
      pageRelated: true,
      pageKey: key,
      modalProps: { label: '完善资料' },
      content: (close) => <CompleteProfilePopup onClose={close} />,
    })
  }

  useLoad(isReady && isLoggedIn && invite, [], captureException)
}
