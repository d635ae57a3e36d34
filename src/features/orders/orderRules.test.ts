import { OrderStatus, OrderType } from '@/common/enums/order'
import { GroupBuyingStatus } from '@/common/enums/product'

import { getOrderStatusText } from './orderRules'

test.each([
  ['待成团', OrderStatus.Paid, { status: GroupBuyingStatus.InProgress }],
  ['待发货', OrderStatus.Paid, { status: GroupBuyingStatus.Success }],
  ['-', OrderStatus.Paid, undefined],
  ['待支付', OrderStatus.ToBePaid, undefined],
  ['-', 9 as OrderStatus, undefined],
])('%s is an order of a group with %j and %j', (text, orderStatus, groupBuyingInfo) => {
  expect(getOrderStatusText({ orderType: OrderType.GroupBuying, orderStatus, groupBuyingInfo })).toBe(text)
})
