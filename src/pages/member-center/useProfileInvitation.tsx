import { CompleteProfilePopupCheckStatus } from '@/common/enums/member'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad } from '@/components/hooks/useLoad'
import { modal } from '@/components/overlays/Modal'
import { CompleteProfilePopup } from '@/features/member/completeProfile/CompleteProfilePopup'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { captureException } from '@/services/errorReporter'
import { checkCompleteProfileStatus } from '@/session/member/completeProfile'
import { getState } from '@/store/store'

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
