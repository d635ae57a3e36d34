import type { CouponType } from '@/common/enums/coupon'
import type { InvoiceContentType } from '@/common/enums/invoice'
import type {
  CheckoutInvoiceStatus,
  DeliveryDateType,
  OrderTypeEnum,
  ResponseCheckoutInvoiceShowStatus,
  SubsiteFormat,
  ValidStatus,
} from '@/common/enums/order'

import type { CouponWorth } from './coupon'
import type { CardLevelTag, Present, RowGoods } from './goods'

type Id = number | string

export interface DeliveryMode {
  id: Id
  name?: string | null
  selected: boolean | null
  /** An invalid mode needs another address, or a first one. */
  valid?: boolean | null
  deliveryRuleId?: Id
  /** The member picks a date and a period. */
  selectDeliveryTime?: boolean | null
  /** Where the goods are picked up. */
  address?: string | null
  /** What the member should know about picking up. */
  tip?: string | null
}

/** How and when a basket is to reach the member. */
export interface DeliveryChoice {
  deliveryRuleId?: Id | null
  deliveryModeId?: Id | null
  deliveryDate?: string | null
  deliveryDateType?: DeliveryDateType | null
  deliveryStartDate?: string | null
  deliveryStartTime?: string | null
  deliveryEndDate?: string | null
  deliveryEndTime?: string | null
  deliveryDescription?: string | null
}

/** What a promotion gives. Unlike the cart, the checkout names the kinds by texts, such as "SEND_PRESENT". */
export interface CheckoutReward {
  rewardType: string
  promotionType?: string | null
  promotionInfo?: { promotionName?: string | null } | null
  value?: number | null
  shares?: { sharesAmount?: number | null }[] | null
  presents?: Present[] | null
}

export interface CheckoutItem {
  id: string
  /** `point` is the price of one piece in points. */
  goods: RowGoods & { point?: number | null }
  /** Pieces, or grams of weighed goods. */
  quantity: number | null
  amount: number | null
  payableAmount?: number | null
  pointAmount?: number | null
  thumbUrl?: string | null
  /** Internal purchase numbers the status of its valid items. */
  status?: ValidStatus | number | null
  invalidMessage?: string | null
  /** That of the member's card. */
  discount?: number | null
  rewards?: CheckoutReward[] | null
}

/** What is bought of one merchant. */
export interface CheckoutBasket extends DeliveryChoice {
  id: string
  merchantName?: string | null
  merchant?: { name?: string | null } | null
  deliveryModes: DeliveryMode[]
  remark?: string | null
  basketItems?: CheckoutItem[] | null
  rewards?: CheckoutReward[] | null
  buyLimitRuleTips?: string[] | null
}

export interface CheckoutCart {
  cartId: Id
  cartName?: string | null
  cartToken?: string | null
  format?: SubsiteFormat | null
  payableAmount: number | null
  subsite: { id: Id; subsiteName?: string | null } | null
  baskets: CheckoutBasket[]
  buyLimitRuleTips?: string[] | null
  memberCardLevel?: CardLevelTag | null
}

/** What an order is part of: a group buying, a bargain. */
export interface CheckoutActivity {
  orderType?: OrderTypeEnum
  activityId?: Id
  joinGroupId?: Id
}

/** An address of the member or, with the id 0, who picks the order up. */
export interface CheckoutConsignee {
  id: number
  regions?: { id: number; name: string | null }[] | null
  address?: string | null
  name: string | null
  mobile: string | null
  selected?: boolean | null
}

export interface PointDeductionInfo {
  canPointDeduction?: boolean | null
  totalMaxUsePoint: number | null
  /** The fewest that may be used, when any are. */
  totalMinUsePoint?: number | null
  totalActualUsePoint?: number | null
  /** What those take off the order, in yuan. */
  totalActualTotalDeductionAmount?: number | null
}

export interface CheckoutInvoice {
  /** Which invoices the order allows. */
  showStatus?: ResponseCheckoutInvoiceShowStatus | null
  status?: CheckoutInvoiceStatus | null
  invoiceContents?: InvoiceContentType[] | null
  name?: string | null
  email?: string | null
  mobile?: string | null
  invoiceContent?: string | null
  newInvoiceType?: string
  titleType?: string
  taxPayerIdentificationCode?: string | null
  address?: string | null
  phone?: string | null
  bank?: string | null
  bankAccount?: string | null
}

/** One of the member's coupons, as it stands to the checkout. */
export interface CheckoutCoupon extends CouponWorth {
  id: Id
  name?: string | null
  couponType?: CouponType | null
  /** A note, such as why it cannot be used. */
  description?: string | null
  /** What it takes off, in yuan. */
  rewardValue?: number | null
  valid?: boolean | null
  /** The back end counts it as chosen, for the ids that were sent last. */
  selected?: boolean | null
  stackable?: boolean | null
}

export interface PayMode {
  paymentModeType: string
  name?: string | null
  selected?: boolean | null
}

/** An order about to be made, as the back end prices it. */
export interface Checkout {
  carts: CheckoutCart[]
  consignees?: CheckoutConsignee[] | null
  payModes: PayMode[]
  coupons?: CheckoutCoupon[] | null
  invoice?: CheckoutInvoice | null
  /** What the goods cost before any discount. */
  amount?: number | null
  promotionDiscountAmount?: number | null
  couponDiscountAmount?: number | null
  memberCardDiscountAmount?: number | null
  freightAmount?: number | null
  freightDiscountAmount?: number | null
  payableAmount: number | null
  /** For goods that are paid with points. */
  payablePoint?: number | null
  /** Only an order that points can pay for in part has one. */
  pointDeductionInfo?: PointDeductionInfo | null
  orderType?: OrderTypeEnum
  userConsumedPoints?: number | null
  checkoutActivity?: CheckoutActivity | null
  /** The buyer of goods that pass the customs. */
  certification?: { name: string | null; identificationNumber: string | null } | null
}

/** The new delivery of one basket. */
export interface DeliveryChange {
  cartId: Id
  basketId: string
  deliveryModes: DeliveryMode[]
  delivery?: DeliveryChoice | null
}
