import { FrontPointRulesDescType } from '@/common/enums/creditShop'
import { AccountType } from '@/common/enums/member'
import {
  getMineCleanPoint,
  getMinePointAccount,
  getParkingCleanPoints,
  getParkingPointAccounts,
  getParkingTotalPoints,
  getPointAccounts,
} from '@/services/points/points'

/** The two kinds of points, which share one page. */
export const pointsAccounts = {
  ordinary: {
    type: AccountType.Point,
    rulesType: FrontPointRulesDescType.ConsumePoint,
    getTotal: async () => (await getMinePointAccount()).data?.pointAccountBalance ?? 0,
    getCleanPoints: getMineCleanPoint,
    getByStore: getPointAccounts,
    linksRulesInClassicLook: true,
    unknownCleanPoints: '0',
  },
  parking: {
    type: AccountType.ParkingPoint,
    rulesType: FrontPointRulesDescType.StopCarPoint,
    getTotal: async () => (await getParkingTotalPoints()).data?.pointAccountBalance ?? 0,
    getCleanPoints: getParkingCleanPoints,
    getByStore: getParkingPointAccounts,
    linksRulesInClassicLook: false,
    unknownCleanPoints: '',
  },
}

export type PointsAccount = (typeof pointsAccounts)[keyof typeof pointsAccounts]
