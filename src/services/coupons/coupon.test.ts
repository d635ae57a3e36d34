import { backEndAnswers } from '../testing/backEnd'
import { getCouponRuleDetail, getCouponRules } from './coupon'
import { getCouponsGroupsMine, getCouponsMine } from './memberCoupon'
import { getThirdCouponsMine } from './thirdCoupon'

test.each([
  ['packages alone', () => getCouponRules({ isPackage: true }), 'coupon_type=PACKAGE'],
  ['everything but packages', () => getCouponRules({}), 'exclude_coupon_type=PACKAGE'],
  ['my groups', () => getCouponsGroupsMine({}), 'coupon_types=CASH,GIFT,PARKING,FREIGHT'],
  ['my groups of a kind', () => getCouponsGroupsMine({ couponType: 'CASH' }), 'coupon_types=CASH'],
  ['mine in any mall', () => getCouponsMine({ couponType: 'CASH' }), 'subsite_id='],
  ['mine of a kind', () => getCouponsMine({ couponType: 'CASH', prePage: 5 }), 'coupon_type=CASH'],
])('%s', async (_, ask, pair) => {
  const calls = backEndAnswers({})
  await ask()
  expect(calls[0]?.line.split(/[?&]/)).toContain(pair)
})

test('an entry of the wallet that lacks its coupon goes alone, also from a package', async () => {
  const whole = { coupon: { id: 1 } }
  backEndAnswers({ result: [{ coupon: null }, { ...whole, packageItems: [{ coupon: null }, whole] }] })
  expect((await getThirdCouponsMine({})).data.result).toEqual([{ ...whole, packageItems: [whole] }])
})

test('a coupon of a package that lacks its rule goes alone', async () => {
  const whole = { couponRule: { id: 1 } }
  backEndAnswers({ ruleItems: [{ couponRule: null }, whole] })
  expect((await getCouponRuleDetail({ id: 5 })).data.ruleItems).toEqual([whole])
})
