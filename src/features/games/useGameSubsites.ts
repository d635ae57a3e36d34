import { useRef } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { getLotteryActivitiesSubsites } from '@/services/mall/activitySubsite'
import { useStore } from '@/store/store'

import type { SubsiteCheck } from '../mall/ActivityChangeSubsiteModal'

type GetSubsites = (id: Id) => Promise<{ data?: { id: Id }[] | null }>

/**
 * Asks in each mall whether it takes part in the game. A link that names a mall is for that one alone. Without an id
 * it waits. The modal has to stand on the page from the first drawing on.
 *
 *     const subsiteCheck = useGameSubsites(id, subsiteId)
 *     <ActivityChangeSubsiteModal ref={subsiteCheck} />
 */
export function useGameSubsites(
  id: Id | false | undefined,
  linkedSubsiteId?: string,
  getSubsites: GetSubsites = getLotteryActivitiesSubsites,
) {
  const subsiteCheck = useRef<SubsiteCheck>(null)
  const currentId = useStore((state) => state.subsite.entity?.id)

  async function check(gameId: Id, signal: AbortSignal) {
    const subsites = linkedSubsiteId ? [{ id: linkedSubsiteId }] : (await getSubsites(gameId)).data
    if (!subsites || signal.aborted) return
    subsiteCheck.current?.checkSubsite({
      subsiteIds: subsites.map((subsite) => Number(subsite.id)),
      ...(linkedSubsiteId && { subsiteSubTitle: '可点击门店名称前往' }),
    })
  }

  useLoad(!!id && ((signal) => check(id, signal)), [id, currentId], captureException, { keep: true })
  return subsiteCheck
}
