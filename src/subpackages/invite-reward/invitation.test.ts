import { InviterAassetRewardsType as Asset } from '@/common/enums/campaign'
import { CouponType } from '@/common/enums/coupon'
import type { InvitationActivity, InvitationTier } from '@/services/campaigns/invitation'

import { checkStatus, pictureOf } from './activity'
import { describeTier, readGrant } from './rewards'

const start = new Date(2026, 4, 1, 9).getTime()
const activity = { name: '邀请', status: 'ENABLED', startTimeStamp: start, endTimeStamp: start + 10 }
const changed = (change: object) => ({ ...activity, ...change }) as InvitationActivity
const coming = '活动未开始，开始时间：2026-05-01 09:00:00'

test.each([
  ['ENABLED', 5, undefined, false],
  ['ENABLED', -1, coming, true],
  ['ENABLED', 11, '活动已结束', false],
  ['DISABLED', 5, '活动暂未开启', true],
  ['DISABLED', -1, coming, true],
  ['DISABLED', 11, '活动已结束', true],
])('%s at %d says %s', (status, elapsed, notice, leaves) => {
  expect(checkStatus(changed({ status }), start + elapsed)).toEqual({ notice, leaves })
})

test.each([
  [null, 'flat'],
  ['not JSON', 'flat'],
  ['{}', ''],
  ['{"buttonPicture":{"url":"chosen"}}', 'chosen'],
])('the configuration %s gives the picture "%s"', (pageConfig, picture) => {
  expect(pictureOf(changed({ pageConfig, buttonPictureUrl: 'flat' }), 'buttonPicture')).toBe(picture)
})

const coupons = (...kinds: [CouponType, number][]) => ({
  assetRewards: [{ type: Asset.Coupon, value: 1 }],
  coupons: kinds.map(([couponType, quantity]) => ({ couponType, quantity })),
})

test.each<[Partial<InvitationTier>, string]>([
  [{ ...coupons([CouponType.Cash, 1]), couponRewardName: '新人券包' }, '送新人券包'],
  [coupons([CouponType.Package, 2], [CouponType.Cash, 1]), '送1个组合券包'],
  [
    coupons([CouponType.Balance, 1], [CouponType.Parking, 1], [CouponType.Balance, 1]),
    '送1张停车券+2张优惠券',
  ],
  [
    {
      assetRewards: [
        { type: Asset.Gold, value: '0', name: '金币' },
        { type: Asset.Point, value: 12.6, name: '积分' },
        { type: Asset.Custom, value: '帆布袋' },
      ],
    },
    '送13积分+帆布袋',
  ],
])('a tier of %j reads %s', (tier, rewards) => {
  expect(describeTier({ stepValue: 1, ...tier }, 0)).toEqual({ condition: '首次邀请', rewards })
})

test('only the first tier can be the first invitation', () => {
  expect(describeTier({ stepValue: 2 }, 0).condition).toBe('邀请满2人')
  expect(describeTier({ stepValue: 1 }, 1)).toEqual({ condition: '邀请满1人', rewards: '再送' })
})

test('a reward of zero is neither counted nor named', () => {
  const nothing = { type: Asset.Experience, value: 0, name: '成长值' }
  expect(readGrant({ assetRewards: [nothing], coupons: null }).isEmpty).toBe(true)
  expect(readGrant({ assetRewards: [nothing, { type: Asset.Point, value: 5 }] })).toMatchObject({
    experience: undefined,
    isCompact: true,
    bottomLine: '积分已放入你的账户，可在会员中心查看',
  })
})
