import { RewardRecycleDetailAssetType } from '@/common/enums/afterSale'

import { type Breakdown, breakDownCancel, breakDownRefund, linesWorthShowing } from './amountLines'
import { payoutOf } from './amounts'

const shown = (breakdown: Breakdown) =>
  linesWorthShowing(breakdown).map(({ label, value }) => `${label} ${value}`)

test.each([
  [{ refundAmount: '100' }, false, []],
  [{ refundAmount: '100', refundCouponAmount: '10' }, false, ['实付金额 ¥100', '返还优惠券 ¥10']],
  [{ refundAmount: null, refundPoint: 200, refundPointAmount: '2' }, false, ['返还积分抵扣 200积分(¥2)']],
  [{ refundPoint: 200, refundPointAmount: '2' }, true, ['返还积分抵扣 200积分']],
  [{ refundPoint: 200 }, false, ['返还积分抵扣 200积分']],
  [{ refundGoldAmount: '5' }, false, ['返还金币抵扣 ¥5']],
  [{ refundGold: 50, refundGoldAmount: '0.00' }, false, []],
  [{ refundGold: 50, refundGoldAmount: '5', payModeShowName: '' }, false, ['返还金币抵扣 50金币(¥5)']],
])('the breakdown of %j', (info, isPointsOrder, lines) => {
  expect(shown(breakDownRefund(info, isPointsOrder))).toEqual(lines)
})

test('a cancel names its cards before the presents, and tells what of a present is spent', () => {
  const present = {
    assetType: RewardRecycleDetailAssetType.Point,
    assetRecycleValue: 200,
    assetActualRecycleValue: 150,
    assetNotRecycleValue: 50,
    recycleAmount: 0.5,
  }
  const thin = { assetType: RewardRecycleDetailAssetType.Coupon, assetActualRecycleValue: 8 }
  const breakdown = breakDownCancel({ eGiftCardAmount: 30, balanceAmount: 8 }, [present, thin])
  expect(shown(breakdown)).toEqual([
    '返还电子礼品卡 ¥30',
    '返还储值卡 ¥8',
    '回收赠送的200积分 -150积分',
    '回收赠送的优惠券 -¥8',
  ])
  expect(breakdown.recycled[0]?.spent).toEqual({ text: '50积分', deduction: 0.5 })
})

test('the payout is exact, and never below nothing', () => {
  expect([payoutOf('0.3', 0.1), payoutOf(100, 120), payoutOf(100, null)]).toEqual([0.2, 0, 100])
})
