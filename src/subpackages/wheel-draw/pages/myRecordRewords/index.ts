import { rewardRecordsPage } from '@/features/games/rewardRecordsPage'

export default rewardRecordsPage()
