import { rewardRecordsPage } from '@/features/games/rewardRecordsPage'
import type { Id } from '@/services/client'

import { RecordRow } from './RecordRow'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/market/flip-card/pages/reward-records/index': { id?: Id }
  }
}

export default rewardRecordsPage({ renderRow: (record) => <RecordRow record={record} /> })
