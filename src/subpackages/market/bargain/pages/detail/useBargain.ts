import { BargainActivityExecuteStatus as Phase } from '@/common/enums/bargain'
import { useAskWhenDue } from '@/components/hooks/useAskWhenDue'
import { useFriendsAnswer } from '@/components/hooks/useFriendsAnswer'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad } from '@/components/hooks/useLoad'
import { usePagedList } from '@/components/hooks/usePagedList'
import { MemberError } from '@/platform/MemberError'
import type { Id } from '@/services/client'
import {
  getBargainActivitiesIds,
  getBargainActivitiesShareMineRecord,
  getBargainRecordsItems,
  getMineBargainActivitiesRecord,
} from '@/services/promotions/bargain'

import type { Bargaining } from './choices'

async function loadActivity(id: string) {
  const [activity] = (await getBargainActivitiesIds(id)).data
  if (!activity) throw new MemberError('无效的活动id')
  return activity
}

/** Whoever follows the link to a bargaining of their own finds it as they left it. */
async function loadBargaining(id: string, linkedId = '', known?: Bargaining): Promise<Bargaining> {
  if (!known?.isFriends) {
    const { data: own } = await getMineBargainActivitiesRecord(id)
    if (!linkedId || String(own?.id) === linkedId) return { isFriends: false, record: own?.id ? own : null }
  }
  return { isFriends: true, record: (await getBargainActivitiesShareMineRecord(linkedId)).data }
}

const loadHelps = async (id: Id, page: number) => (await getBargainRecordsItems({ id, page })).data

/** The goods, and how the member's bargaining stands, or that of the friend whose link this is. */
export function useBargain(id?: string, linkedId?: string) {
  const isMember = useIsLoggedIn()
  const activity = useLoad(!!id && (() => loadActivity(id)), [id])
  const known = useLoad<Bargaining>(
    isMember && !!id && ((_, doubted) => loadBargaining(id, linkedId, doubted)),
    [id, linkedId],
  )
  const bargaining = isMember ? known.data : { isFriends: !!linkedId, record: null }
  const recordId = bargaining?.record?.id
  const helps = usePagedList(!!recordId && ((page) => loadHelps(recordId, page)), [recordId])

  const readAgain = () => Promise.all([activity, known, helps].map((load) => load.readAgain()))
  useFriendsAnswer(readAgain)
  const { executeStatus, startTime, endTime } = activity.data ?? {}
  useAskWhenDue(
    [executeStatus === Phase.NotStarted && startTime, executeStatus === Phase.Started && endTime],
    readAgain,
  )

  return { activity, bargaining, unknown: known.failed ? known : undefined, helps, readAgain }
}
