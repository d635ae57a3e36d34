import { rewardRecordsPage } from '@/features/games/rewardRecordsPage'

import { RecordRow } from './RecordRow'

export default rewardRecordsPage({ renderRow: (record) => <RecordRow record={record} /> })
