import { useState } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { LoadingStatusEnum } from '@/components/lists/LoadMore'
import { usePurchaseInfos } from '@/features/activities/usePurchaseInfos'
import { getMallActivities, getMallActivitiesTags } from '@/services/activities/mallActivity'
import type { Id } from '@/services/client'
import type { MallActivityDetail, MallActivityTag } from '@/store/records/mallActivity'
import { useStore } from '@/store/store'

interface Settings {
  /** Joined with ",". Without them the block offers all tags. */
  appointedIds?: string
  perPage?: number
  forcedDisplay: boolean
}

interface Choice {
  id: Id
  /** They stay until the tag's own activities have come, as long as these are the tags. */
  former: MallActivityDetail[]
  tags?: MallActivityTag[]
}

const all: MallActivityTag = { id: 0, name: '全部' }

async function loadTags(appointedIds?: string) {
  if (appointedIds === '') return []
  const tags = (await getMallActivitiesTags(appointedIds)).data ?? []
  return appointedIds || tags.length === 0 ? tags : [all, ...tags]
}

/** The tags of a block, and the activities of the chosen one. */
export function useTaggedActivities({ appointedIds, perPage, forcedDisplay }: Settings) {
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  const offered = useLoad(subsiteId !== undefined && (() => loadTags(appointedIds)), [appointedIds])
  const tags = offered.data

  const [lastPick, setPick] = useState<Choice>()
  // Tags that were loaded anew may lack it.
  const pick = tags?.some(({ id }) => id === lastPick?.id) ? lastPick : undefined
  const tagId = pick?.id ?? (appointedIds === undefined ? all.id : tags?.[0]?.id)

  const query = { subsiteId, perPage, tagId: tagId || undefined, forcedDisplay }
  const list = usePagedList(
    !!tags && tagId !== undefined && (async (page) => (await getMallActivities({ ...query, page })).data),
    [query],
    undefined,
    { keyOf: ({ id }) => id },
  )
  const isLoading = list.loading || list.status === LoadingStatusEnum.Loading
  useLoadingIndicator((offered.loading && !tags) || isLoading, { title: '加载中~' })
  const retryInfos = usePurchaseInfos(list, true)
  const isWaiting = list.currentPage === 0 && !list.failed
  const activities = pick && pick.tags === tags && isWaiting ? pick.former : list.rows

  return {
    tags: tags ?? [],
    tagId,
    activities,
    retryInfos,
    /** What has failed, so that there is nothing to show. */
    failure: offered.failed
      ? { error: offered.error, onRetry: offered.reload }
      : list.failed && { error: list.error, onRetry: list.onRefresh },
    pickTag(id: Id) {
      if (id === tagId) void list.onRefresh()
      else setPick({ tags, id, former: activities })
    },
    loadMore: list.failed ? list.onRefresh : list.onLoadMore,
  }
}
