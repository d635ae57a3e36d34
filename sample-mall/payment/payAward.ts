import { timeText } from '../clock'
import { couponRuleIds } from '../coupons/records/couponRuleIds'
import { type Coupon, issueCoupons } from '../coupons/records/coupons'
import { memberOf } from '../member/members'
import { pictureOf } from '../pictures/addresses'
import { type Domain, ifPresent, onTheWire, subsiteIdOf } from '../wire'
import { type PaymentReceipt, paymentReceipts } from './records/paymentReceipts'

/** A payment of so many yuan earns the awards. */
const THRESHOLD = 100

const awarded = new Map<PaymentReceipt, Coupon[]>()

/** They are handed out once, when they are first asked for. */
function couponsFor(receipt: PaymentReceipt) {
  const rules = [couponRuleIds.coffee, couponRuleIds.parkingTwoHours]
  const coupons = awarded.get(receipt) ?? rules.flatMap((ruleId) => issueCoupons(receipt.memberId, ruleId))
  awarded.set(receipt, coupons)
  return coupons
}

function describeAward({ id, rule, startsAt, endsAt }: Coupon) {
  const { name, type, channel, value, valueType, condition } = rule
  return {
    id,
    type: 2,
    pictureUrl: null,
    couponRule: { id: rule.id, name, couponType: type, consumeChannel: channel },
    couponValue: { value, type: valueType },
    consumeRule: { condition: condition?.type ?? 'NOCONDITION', conditionLowerValue: condition?.value },
    consumeEffectivePeriodRule: {
      period: { startTime: ifPresent(startsAt, timeText), endTime: ifPresent(endsAt, timeText) },
    },
    pictureConfigs: null,
  }
}

const wheelChance = {
  id: 1,
  type: 11,
  activity: { id: 1, type: 'WHEEL_DRAW' },
  pictureUrl: pictureOf('banner', {
    title: '幸运大转盘',
    line: '送您 1 次抽奖机会',
    button: '去抽奖',
    things: '🎡🎁',
    room: 'green',
    width: 702,
    height: 260,
  }),
}

/** The second mall rewards what is spent at its tills. */
const tillAward = {
  id: 1,
  type: 'PAY_AWARD',
  consumeCondition: 'SINGLE',
  steps: [{ totalMoneyMin: THRESHOLD }, { totalMoneyMin: 500 }],
}

export const payAward: Domain = (mall) => {
  mall.get('/AFFILIATE-MARKETING/public/pay_award_event_market', (context) =>
    context.json(onTheWire(subsiteIdOf(context) === 2 ? [tillAward] : [])),
  )

  mall.get('/AFFILIATE-MARKETING/front/pay_award_event_market/award_items/by_order_id', (context) => {
    const member = memberOf(context)
    const ids = context.req.query('order_ids')?.split(',').map(Number) ?? []
    const receipt = paymentReceipts.find(
      ({ memberId, orders }) => memberId === member.id && orders.some(({ id }) => ids.includes(id)),
    )
    if (receipt?.state !== 'paid' || receipt.amount < THRESHOLD) return context.json([])
    return context.json(onTheWire([...couponsFor(receipt).map(describeAward), wheelChance]))
  })
}
