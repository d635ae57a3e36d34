import { getCouponRuleDetail } from '@/services/coupons/coupon'

import { loadCouponTicket } from './couponTicket'

jest.mock('@/services/coupons/coupon')
jest.mock('@/services/errorReporter')

test('a coupon whose rule is gone can still be handed back', async () => {
  jest.mocked(getCouponRuleDetail).mockRejectedValue(new Error('no rule'))
  const definition = { id: 5, name: '双人下午茶券', quantity: 2 }
  expect(await loadCouponTicket(definition)).toMatchObject({ title: '双人下午茶券', definition })
})
