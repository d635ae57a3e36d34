import { useState } from 'react'

import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad } from '@/components/hooks/useLoad'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Id } from '@/services/client'
import {
  getMemberCardLevelRightsList,
  getMembershipCardsBySubSiteId,
} from '@/services/member/memberCardLevel'
import { updateMemberCard } from '@/session/member/memberCard'
import { getCurrentSubsite } from '@/store/selectors'
import { dispatch, useStore } from '@/store/store'

/** The levels of the mall's card that the member may see, and which of them the member holds. */
async function loadLevels(signal: AbortSignal) {
  const subsiteId = getCurrentSubsite()!.id
  const [{ data: cards }, { data: all }] = await showLoadingWhile({ title: '加载中' }, () =>
    Promise.all([getMembershipCardsBySubSiteId({ subsiteId }), getMemberCardLevelRightsList({ subsiteId })]),
  )
  if (!signal.aborted) dispatch(updateMemberCard(cards[0]))
  const held = cards.map(({ cardLevelId }) => String(cardLevelId))
  const levels = all.filter(({ id, isShowBenefit }) => isShowBenefit || held.includes(String(id)))
  const own = levels.findLastIndex(({ id }) => String(id) === held[0])
  return { levels, own: Math.max(own, 0) }
}

/** One level is in view: the member's own, until the member chooses another one of the same mall. */
export function useCardLevels() {
  const { data, failed, error, reload } = useLoad(useIsLoggedIn() && loadLevels, [], '接口错误')
  const owner = useStore(({ member, subsite }) => [member.entity?.id, subsite.entity?.id].join(' '))
  const [chosen, setChosen] = useState<{ owner: string; levelId?: Id }>()
  const levels = data?.levels ?? []
  const place = chosen?.owner === owner ? levels.findIndex(({ id }) => id === chosen.levelId) : -1
  return {
    cardLevelList: levels,
    currentIndex: place < 0 ? (data?.own ?? -1) : place,
    onSwiperChange: (index: number) => setChosen({ owner, levelId: levels[index]?.id }),
    failed,
    error,
    reload,
  }
}
