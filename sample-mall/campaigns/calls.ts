import type { Domain } from '../wire'
import { browseActivity } from './browseActivity'
import { cardCollection } from './cardCollection'
import { collectionPoint } from './collectionPoint'
import { helpRecord } from './helpRecord'
import { invitation } from './invitation'
import { lotteryCode } from './lotteryCode'
import { lotteryCodeList } from './lotteryCodeList'
import { sharePage } from './sharePage'

export const campaignsCalls: Domain[] = [
  lotteryCodeList,
  lotteryCode,
  cardCollection,
  collectionPoint,
  browseActivity,
  helpRecord,
  invitation,
  sharePage,
]
