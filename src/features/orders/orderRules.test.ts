import { DeliveryModeIdType, OrderStatus, OrderType } from '@/common/enums/order'
import { GroupBuyingStatus } from '@/common/enums/product'

import { getOrderStatusText, isSelfExtractingCodeShow } from './orderRules'

test.each([
  ['待成团', OrderStatus.Paid, { status: GroupBuyingStatus.InProgress }],
  ['待发货', OrderStatus.Paid, { status: GroupBuyingStatus.Success }],
  ['-', OrderStatus.Paid, undefined],
  ['待支付', OrderStatus.ToBePaid, undefined],
  ['-', 9 as OrderStatus, undefined],
])('%s is an order of a group with %j and %j', (text, orderStatus, groupBuyingInfo) => {
  expect(getOrderStatusText({ orderType: OrderType.GroupBuying, orderStatus, groupBuyingInfo })).toBe(text)
})

test.each([
  [false, OrderStatus.ToBePaid],
  [true, OrderStatus.Paid],
  [false, OrderStatus.SignedIn],
  [true, 9 as OrderStatus],
])('it is %s that goods with the status %s wait in the shop', (isWaiting, orderStatus) => {
  expect(isSelfExtractingCodeShow(orderStatus, DeliveryModeIdType.StorePickUp)).toBe(isWaiting)
})
