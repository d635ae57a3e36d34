import type { NavigationBarProps } from '@/page-shell/themedPage'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'

import { RewardRecordList, type RewardRecordListProps } from './RewardRecordList'

interface Options extends Omit<RewardRecordListProps, 'id'> {
  navigatorBar?: NavigationBarProps
}

/**
 * The page of what the member has drawn in the game of the query's `id`.
 *
 *     export default rewardRecordsPage({ renderRow: (record) => <RewardRecordRow record={record} /> })
 */
export function rewardRecordsPage({ navigatorBar, ...list }: Options) {
  function MyRewardRecords() {
    const { id } = usePageQuery()
    return useLoginNeeded() ? <RewardRecordList id={id} {...list} /> : null
  }
  return withBasicPage()(withBasicTheme({ navigatorBar })(MyRewardRecords))
}
