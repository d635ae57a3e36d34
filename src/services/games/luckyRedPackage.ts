import type { LuckyRedPackageTip } from '@/common/enums/campaign'

import { type Answer, get, type Id, post } from '../client'

interface Picture {
  url: string
}

/** The red packet that a paid order brings, to be shared out among friends. */
export interface LuckyRedPackage {
  id: Id
  title: string
  /** Rich text. */
  description?: string | null
  /** Missing when the order brings none. */
  luckyRedPackagePageShowVo?: {
    activityRuleBackgroundColor?: string
    activityPageBottomPicture?: Picture
    activityPageButtonPicture?: Picture
    forwardPicture?: Picture
    paymentFinishPicture?: Picture
    orderDetailPicture?: Picture
  }
}

export interface OpenedLuckyRedPackage {
  tip: LuckyRedPackageTip
  luckyRedPackage?: {
    couponRuleId: Id
    couponName: string
    couponAmount: number
    couponUseDescription: string
    validityPeriodDescription: string
  } | null
}

export interface LuckyRedPackageRecord {
  memberId: Id
  nickName?: string | null
  avatar?: string | null
  /** In yuan. */
  amount: number | string
  bestLucky?: boolean | null
  receiveDate: string
  receiveTime: string
}

interface OfOrder {
  orderNo: string
  id: Id
}

export const getLuckyRedPackageActivities = (
  query: Pick<OfOrder, 'orderNo'> & Partial<OfOrder>,
): Answer<LuckyRedPackage> => get('/AFFILIATE-MARKETING/public/lucky_red_package_activities', query)

/** Opens the red packet for the logged-in member. */
export const postLuckyRedPackageLotteries = ({ orderNo, id }: OfOrder): Answer<OpenedLuckyRedPackage> =>
  post('/AFFILIATE-MARKETING/front/lucky_red_package_activities/{id}/lotteries', { orderNo }, { id })

/** Who has opened it so far. */
export const getLuckyRedPackageLotteries = ({
  orderNo,
  id,
}: OfOrder): Answer<LuckyRedPackageRecord[] | null> =>
  get('/AFFILIATE-MARKETING/public/lucky_red_package_activities/{id}/lotteries', { id, orderNo })

export const postLuckyRedPackageShareRecords = ({ orderNo, id }: OfOrder): Answer =>
  post('/AFFILIATE-MARKETING/front/lucky_red_package_activities/{id}/share_records', { orderNo }, { id })
