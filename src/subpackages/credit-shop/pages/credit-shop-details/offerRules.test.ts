import {
  CreditEshopProductType,
  CreditProductExecuteStatusEnum as Status,
  RuleTypeEnum,
} from '@/common/enums/creditShop'
import { RefundType } from '@/common/enums/virtualProduct'
import type { CreditProductDetail } from '@/services/points/creditShop'

import { explainRules, getButtonLabel, getLimitCount, getMostPieces, isExchangeable } from './offerRules'

const offer = (facts: Partial<CreditProductDetail>, product = {}): CreditProductDetail => ({
  creditProduct: {
    name: '券',
    saleRuleId: 1,
    goodsId: 1,
    productType: CreditEshopProductType.VirtualCoupon,
    remainTotalStock: 9,
    ...product,
  },
  executeStatus: Status.Started,
  saleable: true,
  pointEnable: true,
  ...facts,
})

test.each([
  ['立即兑换', offer({})],
  ['积分不足', offer({ pointEnable: false }, { remainTotalStock: 0 })],
  ['售罄', offer({}, { remainTotalStock: null })],
  ['今日已售罄，明日再来', offer({ saleable: false })],
  ['未开始', offer({ executeStatus: Status.NotStarted })],
  ['提醒我', offer({ executeStatus: Status.NotStarted }, { showRemind: true })],
  ['已结束', offer({ executeStatus: Status.Complete })],
  ['暂不可兑换', offer({ executeStatus: null })],
])('the button "%s"', (label, given) => {
  expect(getButtonLabel(given)).toBe(label)
  expect(isExchangeable(given)).toBe(label === '立即兑换')
})

const whole = { ruleType: RuleTypeEnum.EachPreiod, ruleCount: 6, description: '共6件' }
const daily = { ruleType: RuleTypeEnum.EachDay, ruleCount: 2, checkoutDescription: '每天2件' }

test('the limit of the whole sale is named only where there is no other', () => {
  expect([getLimitCount([whole, daily]), getLimitCount([whole])]).toEqual([2, 6])
  expect([getMostPieces(offer({ rules: [whole, daily] })), getMostPieces(offer({ rules: null }))]).toEqual([
    2, 9,
  ])
})

test('the popup explains the supported services, then all limits in one', () => {
  const serviceTags = [
    { code: RefundType.Expire, name: '过期退', support: false },
    { code: RefundType.AnyTime, name: '随时退', support: true },
  ]
  expect(explainRules(offer({ rules: [daily, whole], serviceTags }))).toEqual([
    { title: '随时退', description: '优惠券未使用，进入订单详情页可申请退款' },
    { title: '限购', description: '共6件，每天2件' },
  ])
})
