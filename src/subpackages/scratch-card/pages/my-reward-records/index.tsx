import { RewardRecordStatus } from '@/common/enums/campaign'
import { RewardRecordRow } from '@/features/games/RewardRecordList'
import { rewardRecordsPage } from '@/features/games/rewardRecordsPage'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import type { Id } from '@/services/client'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/scratch-card/pages/my-reward-records/index': { id: Id }
  }
}

const statusTexts = { [RewardRecordStatus.Issued]: '已发放', [RewardRecordStatus.None]: '无需发放' }

export default rewardRecordsPage({
  renderRow: (record) => <RewardRecordRow record={record} statusTexts={statusTexts} />,
  bottom: <VorlinSupport />,
})
