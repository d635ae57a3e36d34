import { onDays } from '../../clock'
import { couponRule, couponRules } from './couponRules'

/** It goes into the balance, so its claim is answered with an empty list. */
export const balanceGiftRuleId = 344

couponRules.push(
  couponRule(balanceGiftRuleId, '10 元余额礼', 'BALANCE', {
    valueType: 'AMOUNT',
    value: 10,
    channel: 'OFFLINE',
    claiming: onDays(-3, 14),
    limit: 1,
  }),
)
