import { CouponRuleMode } from '@/common/enums/coupon'
import { getSubsiteMemberCouponSetting } from '@/services/coupons/memberCouponSetting'

import { describeTime, instructionsAsHtml } from './balanceTexts'
import { getCouponCenterTabs } from './getCouponCenterTabs'
import { standInPicture } from './offline/offlineCardData'
import { getSourceAndModeParams } from './online/getSourceAndModeParams'

jest.mock('@/services/coupons/memberCouponSetting')

test.each([
  [['ONLINE', 'OFFLINE'], 'OFFLINE', 'OFFLINE'],
  [['OFFLINE', 'ONLINE'], undefined, 'ONLINE'],
  [['ONLINE'], 'OFFLINE', 'ONLINE'],
  [['OFFLINE'], undefined, 'OFFLINE'],
  [[], 'ONLINE', undefined],
])('of %j, asked for %s, the centre opens on %s', async (couponSources, askedFor, firstSource) => {
  jest
    .mocked(getSubsiteMemberCouponSetting)
    .mockResolvedValue({ couponSources, couponCenterDefaultSource: 'ONLINE' } as never)
  expect(await getCouponCenterTabs(askedFor)).toMatchObject({ firstSource })
})

const { GenerateCouponCode, PrepareCouponCode } = CouponRuleMode

test.each([
  [[GenerateCouponCode], { source: 'ONLINE' }],
  [[PrepareCouponCode], { source: 'OFFLINE', mode: PrepareCouponCode }],
  [[GenerateCouponCode, PrepareCouponCode], { excludeCrmCoupon: true }],
  [[], { excludeCrmCoupon: true }],
])('the modes %j ask for %j', (modes, filter) => expect(getSourceAndModeParams(modes)).toEqual(filter))

test.each([
  ['CASH', 20, true, undefined],
  ['CASH', null, true, 'third-CASH-coupon.png'],
  ['LOTTERY', 5, false, 'third-LOTTERY-coupon.png'],
  ['GIFT', 5, true, 'coupon/icon-coupon-cover-gift.png'],
  ['BALANCE', 0, false, 'third-coupon.png'],
  ['DISCOUNT', 0.8, false, undefined],
])(
  'a till’s coupon of type %s, worth %s (simplicity: %s), is pictured by %s',
  (couponType, originValue, isSimple, file) => {
    expect(standInPicture({ couponType, originValue } as never, isSimple)).toBe(file)
  },
)

test('plain instructions lose nothing, and HTML stays as it is', () => {
  expect(instructionsAsHtml('余额<10 & 更多\r\n第二行')).toBe('<p>余额&lt;10 &amp; 更多</p><p>第二行</p>')
  expect(instructionsAsHtml('<B>一</B>\n二')).toBe('<B>一</B>\n二')
})

test('what is no time stays as it came', () => {
  expect(['2025-03-05 10:00:00', '-', null].map((time) => describeTime('YYYY.mm.dd', time))).toEqual([
    '2025.03.05',
    '-',
    '',
  ])
})
