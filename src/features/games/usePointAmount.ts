import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { getPointAmount } from '@/services/member/memberAsset'
import { useStore } from '@/store/store'

import { useGameLoad } from './useGameLoad'

/** The points that the member can spend on draws in the current mall; missing as long as they are not known. */
export function usePointAmount(isWanted = true) {
  const isMember = useIsLoggedIn()
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  return useGameLoad(
    isWanted &&
      isMember &&
      subsiteId !== undefined &&
      (async () => (await getPointAmount(subsiteId)).data ?? undefined),
  )
}
