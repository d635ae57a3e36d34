import { checkMemberCardExist, initMemberCard } from '@/app/session/memberCard'
import { memoizeForCurrent } from '@/app/session/rememberCurrent'
import { dispatch } from '@/app/store/store'
import { useIsLoggedIn } from '@/components/useIsLoggedIn'
import { useLoad } from '@/components/useLoad'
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
  const upgrade = useLoad(isLoggedIn && wantsUpgrade && loadLevelUpgrade, [], captureException)
  const retention = useLoad(
    isLoggedIn && wantsRetention && getMembershipCardLevelRetentionInfo,
    [],
    captureException,
  )
  usePageEvents({
    show() {
      // The member may have reached another level meanwhile.
      dispatch(initMemberCard()).catch(captureException)
      void upgrade.reload()
      void retention.reload()
    },
  })
  return { upgrade: upgrade.data, retention: retention.data }
}
