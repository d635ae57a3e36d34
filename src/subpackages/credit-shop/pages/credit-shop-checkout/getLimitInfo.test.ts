import { RuleTypeEnum } from '@/common/enums/creditShop'

import { getLimitInfo } from './getLimitInfo'

const daily = { ruleType: RuleTypeEnum.EachDay, ruleCount: 2, remaindingCount: 2 }
const whole = { ruleType: RuleTypeEnum.EachPreiod, ruleCount: 5, remaindingCount: 3 }

test.each([
  [null, { most: 40 }],
  [[daily], { most: 2, tip: '限购2件，最多可购买2件' }],
  [[daily, whole], { most: 3, tip: '限购5件，最多可购买3件' }],
  [[daily, { ...whole, remaindingCount: 0 }], { most: 40 }],
])('the limits %j allow %j', (rules, limit) => {
  expect(getLimitInfo({ rules, sellAmount: 40 })).toEqual(limit)
})
