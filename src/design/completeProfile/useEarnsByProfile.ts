import { checkCompleteProfileStatus } from '@/app/session/completeProfile'
import { useStore } from '@/app/store/store'
import { CompleteProfileActivityStatus } from '@/common/enums/member'
import { useIsLoggedIn } from '@/components/useIsLoggedIn'
import { useLoadOnShow } from '@/components/useLoadOnShow'
import { captureException } from '@/services/errorReporter'

/** Whether completing the profile still earns the member something, as far as a component wants to tell it. */
export function useEarnsByProfile(isWanted: boolean) {
  const isLoggedIn = useIsLoggedIn()
  const { activityStatus } = useStore((state) => state.profile.completeProfileStatus)
  useLoadOnShow(isWanted && isLoggedIn && (() => checkCompleteProfileStatus()), [], captureException)
  return isWanted && activityStatus === CompleteProfileActivityStatus.Incomplete
}
