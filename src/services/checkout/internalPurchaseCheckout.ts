import { OrderTypeEnum, ValidStatus } from '@/common/enums/order'
import type { GoodsDisplayUnit } from '@/common/enums/product'
import type { CheckoutReward } from '@/store/records/checkout'

import type { Id, ServiceResponse } from '../client'
import { selectedOf } from './checkout'

interface ServerGoods {
  id: number
  name: string
  merchantId: number
  productId: number
  /** "name:value" pairs with blanks between them. */
  productStyle?: { styleName?: string }
  subsiteId: number
  thumbUrl: string
  point?: number
  displayUnit?: GoodsDisplayUnit
}

interface ServerItem {
  id: number
  select?: boolean
  status: number
  invalidMessage?: string
  goods: ServerGoods
  amount: number
  couponDiscountAmount: number
  discountAmount: number
  dealAmount: number
  dealPointAmount?: number
  pointAmount?: number
  quantity: number
  totalCouponDiscountAmount: number
  weightWithPresents: number
  rewards?: CheckoutReward[]
  discount?: number
}

interface BuyLimit {
  buyLimitRule?: { tips?: string[] }
}

interface ServerBasket extends BuyLimit {
  id: number
  merchantName: string
  basketItems: Record<string, ServerItem>
}

interface ServerCart extends BuyLimit {
  cartId: string
  subsiteId: number
  basketMap: Record<string, ServerBasket>
  payableAmount: number
  amount: number
  discountAmount: number
  quantity: number
  freightAmount: number
  freightDiscountAmount: number
}

interface DeliveryMode {
  id: Id
  selected: boolean
}

interface ServerConsignee {
  id: number
  name: string
  mobile: string
  selected: boolean
  /** Names by the ids of the regions. */
  region: Record<string, string>
}

/** The checkout as the back end of internal purchase knows it, with its entries under their ids. */
export interface ServerInternalPurchaseCheckout {
  cart: ServerCart
  consignees: ServerConsignee[]
  invoice: { name?: string; invoiceStatus: number }
  merchantCheckoutParams?: Record<string, { deliveryModes?: DeliveryMode[] } | undefined>
  nonsupportDeliveryGoods?: ServerItem[]
  payModes: { paymentModeType: string; selected: boolean }[]
}

const toSpecification = (pair: string) => {
  const [title, value] = pair.split(':')
  return { title, value }
}

const transformCheckoutGoodsModel = ({
  id,
  merchantId,
  productId,
  productStyle,
  subsiteId,
  ...goods
}: ServerGoods) => ({
  ...goods,
  id: String(id),
  merchant: { id: String(merchantId) },
  productId: String(productId),
  subsite: { id: subsiteId },
  goodsTags: [],
  combineItems: [],
  specifications: (productStyle?.styleName ?? '').split(' ').filter(Boolean).map(toSpecification),
})

const transformCheckoutBasketItemModel = (item: ServerItem) => ({
  id: String(item.id),
  invalidMessage: item.invalidMessage,
  status: item.status,
  goods: transformCheckoutGoodsModel(item.goods),
  thumbUrl: item.goods.thumbUrl,
  amount: item.amount,
  couponDiscountAmount: item.couponDiscountAmount,
  discountAmount: item.discountAmount,
  payableAmount: item.dealAmount,
  payablePointAmount: item.dealPointAmount,
  pointAmount: item.pointAmount,
  quantity: item.quantity,
  totalCouponDiscountAmount: item.totalCouponDiscountAmount,
  weight: item.weightWithPresents,
  pointValue: item.goods.point,
  rewards: item.rewards,
  discount: item.discount,
})

/** Goods that cannot be delivered stand among the items, as invalid ones. */
export const transformNonsupport = (item: ServerItem) => ({
  ...transformCheckoutBasketItemModel(item),
  status: ValidStatus.Invalid,
})

const toConsignee = ({ region, ...consignee }: ServerConsignee) => ({
  ...consignee,
  regions: Object.entries(region).map(([id, name]) => ({ id: Number(id), name })),
})

const tipsOf = ({ buyLimitRule }: BuyLimit) => buyLimitRule?.tips ?? []

/** The checkout as the pages of the ordinary checkout draw it. */
export function transformInternalCheckout({
  data,
  ...response
}: ServiceResponse<ServerInternalPurchaseCheckout>) {
  const { cart, invoice, merchantCheckoutParams, nonsupportDeliveryGoods = [] } = data
  const undeliverable = nonsupportDeliveryGoods.map(transformNonsupport)

  const toBasket = (basket: ServerBasket) => {
    const deliveryModes = merchantCheckoutParams?.[basket.id]?.deliveryModes ?? []
    const selected = Object.values(basket.basketItems).filter(({ select }) => select)
    return {
      ...basket,
      id: String(basket.id),
      remark: '',
      coupons: [],
      merchant: { name: basket.merchantName },
      deliveryModes,
      deliveryModeId: selectedOf(deliveryModes)?.id,
      buyLimitRuleTips: tipsOf(basket),
      basketItems: [...selected.map(transformCheckoutBasketItemModel), ...undeliverable],
    }
  }

  const { invoiceStatus, ...invoiceForm } = invoice
  return {
    ...response,
    data: {
      consignees: data.consignees.map(toConsignee),
      carts: [
        {
          ...cart,
          subsite: { id: cart.subsiteId, subsiteName: '' },
          buyLimitRuleTips: tipsOf(cart),
          baskets: Object.values(cart.basketMap).map(toBasket),
        },
      ],
      payModes: data.payModes,
      invoice: { ...invoiceForm, status: invoiceStatus },
      orderType: OrderTypeEnum.InternalPurchase,
      payableAmount: cart.payableAmount,
      amount: cart.amount,
      discountAmount: cart.discountAmount,
      quantity: cart.quantity,
      freightAmount: cart.freightAmount,
      freightDiscountAmount: cart.freightDiscountAmount,
      couponDiscountAmount: 0,
      weightWithAdditionalProducts: 0,
      memberCardDiscountAmount: 0,
    },
  }
}

export type InternalPurchaseCheckout = ReturnType<typeof transformInternalCheckout>['data']
