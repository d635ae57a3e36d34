import { VirtualProductTypeEnum } from '@/common/enums/virtualProduct'

import { backEndAnswers } from '../testing/backEnd'
import { getCouponOrdersMine } from './virtualOrder'

const { SaleCoupon, GroupBuyingCoupon } = VirtualProductTypeEnum

test('only an order of a group tells how its group is', async () => {
  const coupon = { orderId: 1, orderType: SaleCoupon }
  const groupCoupon = { orderId: 2, orderType: GroupBuyingCoupon }
  // One answer serves both calls: it is the page of orders, and the state of the group.
  const group = { groupBuyingRule: { quantity: 3 }, memberNumber: 1 }
  const answer = { result: [coupon, groupCoupon, coupon], ...group }
  const calls = backEndAnswers(answer)
  const { data } = await getCouponOrdersMine('PAYMENT', GroupBuyingCoupon)
  expect(calls.map(({ line }) => line)).toEqual([
    'GET /COUPON/front/orders/mine?status=PAYMENT&type=GROUP_BUYING_COUPON&page=1&per_page=12',
    'GET /GROUP-BUYING/front/group_buyings/orders/2/group_buying_info',
  ])
  expect(data).toEqual({
    ...group,
    result: [coupon, { ...groupCoupon, groupBuyingInfo: answer }, coupon],
  })
})
