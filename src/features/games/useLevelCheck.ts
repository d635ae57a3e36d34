import { useEffect } from 'react'

import { LotteryCodeActivitiesDataNormalConditionType as ConditionType } from '@/common/enums/game'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad } from '@/components/hooks/useLoad'
import { showToast } from '@/platform/overlays/toast'
import type { Id } from '@/services/client'
import { getLotteryCodeActivitiesNormalConditions } from '@/services/games/lottery'

import { type GameState, isGameRunning } from './gameStatus'

const tellLevel = () => showToast({ title: '很遗憾，您的会员等级不符合参与条件', duration: 3000 })

async function isBarredFrom(id: Id) {
  const { data } = await getLotteryCodeActivitiesNormalConditions(id)
  return !!data?.some(({ conditionType }) => conditionType === ConditionType.MemberCardLevel)
}

/** Asks whether the member's card level bars them from a running game, and says so. Begin each draw with `checkLevel`. */
export function useLevelCheck(id: Id | undefined, game?: GameState | null) {
  const isMember = useIsLoggedIn()
  const { data: limitConditions = false, reload } = useLoad(
    isMember && !!id && isGameRunning(game) && (() => isBarredFrom(id)),
    [id],
  )
  useEffect(() => {
    if (limitConditions) tellLevel()
  }, [limitConditions])

  function checkLevel() {
    if (limitConditions) tellLevel()
    return !limitConditions
  }
  return { limitConditions, checkLevel, reload }
}
