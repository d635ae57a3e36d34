import { checkMemberCardExist, initMemberCard } from '@/app/session/memberCard'
import { memoizeForCurrent } from '@/app/session/rememberCurrent'
import { dispatch } from '@/app/store/store'
import { useIsLoggedIn } from '@/components/useIsLoggedIn'
import { useLoad } from '@/components/useLoad'
import { useLoadOnShow } from '@/components/useLoadOnShow'
import { usePageEvents } from '@/platform/PageHost'
import { captureException } from '@/services/errorReporter'
import {
  getMembershipCardLevelRetentionInfo,
  getMembershipCardLevelUpgradeInfo,
} from '@/services/memberCardLevel'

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
