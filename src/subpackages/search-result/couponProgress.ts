import Big from 'big.js'

import { ConsumeCondition, CouponValueType } from '@/common/enums/coupon'
import type { ConsumeRule, CouponEntity } from '@/services/coupons/coupon'
import type { ProductCard } from '@/services/goods/productCard'

const typeNames: Partial<Record<string, string>> = {
  CASH: '代金',
  GIFT: '礼品',
  PARKING: '停车',
  FREIGHT: '运费',
}

/** What stands before "券" in the notice. */
export function getCouponLabel({ couponRule, couponValue, consumeRule }: CouponEntity) {
  const value = couponValue?.value ?? 0
  const lower = consumeRule?.conditionLowerValue ?? 0
  const typeName = typeNames[couponRule.couponType?.toUpperCase()] ?? ''

  function word(before: string, currency = '') {
    if (couponValue?.type === CouponValueType.Amount) return `${before}${value}${currency}`
    return couponValue?.type === CouponValueType.Hours ? `${before}${value}小时` : ''
  }

  switch (consumeRule?.condition) {
    case ConsumeCondition.NoCondition:
      return Number(value) ? word('', '元') : typeName
    case ConsumeCondition.Money:
      return Number(value) ? word(`满${lower}减`) : typeName
    case ConsumeCondition.Quantity:
      return word(`满${lower}件减`)
    default:
      return ''
  }
}

export const getSubtotal = (added: ProductCard[]) =>
  added.reduce((sum, { goodsMvo }) => sum.plus(goodsMvo.salesPrice?.value || 0), new Big(0))

const MET = '已满足优惠券条件，下单可使用该券'

/** What is still missing for the coupon to count. */
export function getCouponHint(rule: ConsumeRule | null | undefined, added: ProductCard[]) {
  const threshold = new Big(rule?.conditionLowerValue || 0)
  const missing = (reached: Big | number, say: (rest: string) => string) =>
    threshold.gt(reached) ? say(threshold.minus(reached).toFixed()) : MET

  switch (rule?.condition) {
    case ConsumeCondition.NoCondition:
      return added.length > 0 ? MET : '无使用门槛，下单即可使用优惠~'
    case ConsumeCondition.Money:
      return missing(getSubtotal(added), (rest) => `再买￥${rest}可享受优惠`)
    case ConsumeCondition.Quantity:
      return missing(added.length, (rest) => `再买${rest}件可享受优惠`)
    case ConsumeCondition.Weight:
      return '选购商品参加活动~'
    default:
      return ''
  }
}
