import type { Domain } from '../wire'
import { browseActivity } from './browseActivity'
import { lotteryCodeList } from './lotteryCodeList'

export const campaignsCalls: Domain[] = [lotteryCodeList, browseActivity]
