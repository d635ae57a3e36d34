import { couponIds } from '../../sample-mall/coupons/records/couponIds'
import { couponRuleIds as ids } from '../../sample-mall/coupons/records/couponRuleIds'
import type { Examples } from '../../scripts/pages/example'

const center = '/subpackages/coupons-center/index'
const inCenter = (name: string) => `/subpackages/coupons-center/pages/${name}/index`
const details = '/subpackages/send-coupon/pages/coupon-details/index?couponRuleId='
const watchword = '/subpackages/market/watchword/index?id='

export const examples: Examples = [
  center,
  `${center}?couponSource=OFFLINE`,
  inCenter('online-coupons'),
  inCenter('offline-coupons'),
  { address: inCenter('offline-coupons'), steps: [{ tap: '展开 百货周年庆礼包' }] },
  `${inCenter('history-coupons')}?excludeCrmCoupon=true`,
  { address: inCenter('history-coupons'), steps: [{ tap: '已过期' }] },
  inCenter('history-offline-coupons'),
  inCenter('my-balance-coupons'),
  { address: inCenter('my-balance-coupons'), steps: [{ tap: '使用说明' }] },
  `${inCenter('balance-coupon-detail')}?id=8002`,
  `${details}${ids.coffee}`,
  `${details}${ids.stackable}&couponsId=1`,
  `${details}${ids.newcomer}&couponDataId=${couponIds.newcomerOfLinXia}`,
  `${details}${ids.packageOfThree}`,
  `${details}${ids.coming}`,
  `${details}${ids.soldOut}`,
  `${details}3811&couponActivityId=381`,
  `${details}${ids.thin}`,
  `${details}${ids.long}`,
  `/subpackages/send-coupon/pages/coupon-merchant-details/index?couponRuleId=${ids.at25Merchants}&subsiteId=1`,
  `${watchword}391`,
  { address: `${watchword}391`, steps: [{ type: '枫叶红了', into: '口令' }, { tap: '立即兑换' }] },
  { address: `${watchword}391`, steps: [{ tap: '没有口令？猛戳我' }] },
  `${watchword}392`,
  {
    address: `/subpackages/market/watchword/pages/rule/index?pageData=${encodeURIComponent('<p>口令正确 100% 有礼 #澜枫口令</p>')}`,
    from: `${watchword}391`,
    steps: [{ tap: '规则' }],
  },
]
