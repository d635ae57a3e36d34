import { GroupBuyingStatus as Status } from '@/common/enums/product'

import { isGroupJoinable } from './goodsPromotion'

const rule = { id: 1, groupBuyingRuleId: 1, groupBuyingNum: 2 }

test.each([
  ['a visitor, to whom the mall tells nothing of it', { status: Status.None }, undefined, true],
  ['a member, to whom the mall tells nothing of it', {}, 7, true],
  ['its leader', { status: Status.InProgress, groupBuying: { teamLeaderId: 7 } }, '7', false],
  ['whoever comes too late', { status: Status.Success, groupBuying: { teamLeaderId: 7 } }, 8, false],
])('the group of a link and %s', (_, told, memberId, joinable) => {
  expect(isGroupJoinable({ ...rule, ...told }, memberId)).toBe(joinable)
})
