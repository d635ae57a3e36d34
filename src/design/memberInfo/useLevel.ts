import { checkCompleteProfileStatus } from '@/app/session/completeProfile'
import { checkMemberCardExist } from '@/app/session/memberCard'
import { useStore } from '@/app/store/store'
import { useLoad } from '@/components/useLoad'
import { usePageEvents } from '@/platform/PageHost'
import { captureException } from '@/services/errorReporter'
import {
  getMembershipCardLevelRetentionInfo,
  getMembershipCardLevelUpgradeInfo,
} from '@/services/memberCardLevel'

/** What the level of the current member is about, as far as it is wanted; each return to the page looks again. */
export function useLevel({ upgrade = false, retention = false }) {
  const isLoggedIn = useStore((state) => state.member.entity !== null)
  const loads = [
    useLoad(isLoggedIn && upgrade && getMembershipCardLevelUpgradeInfo, [], captureException),
    useLoad(isLoggedIn && retention && getMembershipCardLevelRetentionInfo, [], captureException),
    useLoad(
      isLoggedIn && (() => Promise.all([checkMemberCardExist(), checkCompleteProfileStatus()])),
      [],
      captureException,
    ),
  ] as const
  usePageEvents({ show: () => loads.forEach(({ reload }) => void reload()) })
  return { upgrade: loads[0].data, retention: loads[1].data }
}
