import type { RuleTypeEnum } from '@/common/enums/creditShop'

export interface CheckoutLimit {
  ruleType: RuleTypeEnum
  ruleCount: number
  /** How many the member may still buy. */
  remaindingCount?: number | null
}

/** A coupon of the points shop, priced for a quantity. */
export interface VirtualProductCheckout {
  product: {
    id: number | string
    name: string
    pics?: string[] | null
    couponServices?: { name: string; support?: boolean | null }[] | null
    point: number
    price?: number | string | null
    rules?: CheckoutLimit[] | null
    /** The most that can be sold now. */
    sellAmount?: number | null
    quantity: number
  }
  point: number
  payableAmount: number
  totalAmount: number
}
