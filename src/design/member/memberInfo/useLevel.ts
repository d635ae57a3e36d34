import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { usePageEvents } from '@/platform/navigation/PageHost'
import { captureException } from '@/services/errorReporter'
import {
  getMembershipCardLevelRetentionInfo,
  getMembershipCardLevelUpgradeInfo,
} from '@/services/member/memberCardLevel'
import { checkMemberCardExist, initMemberCard } from '@/session/member/memberCard'
import { memoizeForCurrent } from '@/session/rememberCurrent'
import { dispatch } from '@/store/store'

/** More than one component of a page may want it. */
export const loadLevelUpgrade = memoizeForCurrent(getMembershipCardLevelUpgradeInfo)

interface Wanted {
  upgrade?: boolean
  retention?: boolean
}

/** What the level of the current member is about. Each return to the page looks again. */
export function useLevel({ upgrade: wantsUpgrade, retention: wantsRetention }: Wanted) {
  const isLoggedIn = useIsLoggedIn()
  useLoad(isLoggedIn && checkMemberCardExist, [], captureException)
  const upgrade = useLoadOnShow(isLoggedIn && wantsUpgrade && loadLevelUpgrade, [], captureException)
  const retention = useLoadOnShow(
    isLoggedIn && wantsRetention && getMembershipCardLevelRetentionInfo,
    [],
    captureException,
  )
  // The member may have reached another level meanwhile.
  usePageEvents({ show: () => void dispatch(initMemberCard()).catch(captureException) })
  return { upgrade: upgrade.data, retention: retention.data }
}
