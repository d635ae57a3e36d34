import { WechatTemplateType } from '@/common/enums/message'
import { OrderTypeEnum } from '@/common/enums/order'
import { VirtualProductTypeEnum } from '@/common/enums/virtualProduct'
import { sendOrder } from '@/features/orders/sendOrder'
import type { Answer, Id } from '@/services/client'
import { postVirtualProductCheckouts } from '@/services/goods/product'
import { postVirtualProductOrders } from '@/services/orders/order'
import {
  type CreatedGroupBuyingOrder,
  postGroupBuyingCouponCheckout,
  postGroupBuyingOrders,
} from '@/services/promotions/groupBuying'
import { tryWechatSubscribeByType } from '@/session/messages/noticeSubscription'
import type { VirtualProductCheckout } from '@/store/records/virtualCheckout'

type Query = Partial<Record<string, string>>

/** All that differs between buying alone and buying in a group. */
export interface Purchase {
  goodsId: string
  orderType: string
  showsMobile: boolean
  productIdOf: (checkout: VirtualProductCheckout) => Id | null | undefined
  price: (quantity: number) => Answer<VirtualProductCheckout>
  createOrder: (checkout: VirtualProductCheckout) => Answer<CreatedGroupBuyingOrder>
}

const send = <Order>(post: () => Answer<Order>) => sendOrder(post, '/subpackages/my-virtual-orders/index')

function alone({ goodsId = '', type }: Query): Purchase {
  const sentType = type as VirtualProductTypeEnum
  return {
    goodsId,
    orderType: type || OrderTypeEnum.Ordinary,
    showsMobile: true,
    productIdOf: ({ product }) => product.id,
    price: (quantity) => postVirtualProductCheckouts({ goodsId, type: sentType, quantity, saleRuleId: null }),
    // The back end takes what is to be paid as the total too.
    createOrder: ({ product: { id, quantity }, payableAmount }) =>
      send(() =>
        postVirtualProductOrders({
          quantity,
          totalAmount: payableAmount,
          orderType: sentType,
          productId: id ?? '',
          payableAmount,
        }),
      ),
  }
}

function inGroup({ goodsId = '', ...query }: Query): Purchase {
  const saleRuleId = Number(query.saleRuleId)
  const group = {
    groupBuyingRuleId: Number(query.groupBuyingRuleId),
    joinGroupId: Number(query.groupBuyingId) || undefined,
  }
  return {
    goodsId,
    orderType: OrderTypeEnum.GroupBuying,
    showsMobile: false,
    productIdOf: ({ product }) => product.productId,
    // As `productId`, the checkout wants the sale rule, and the order wants the goods.
    price: (quantity) =>
      postGroupBuyingCouponCheckout({ ...group, goodsId: Number(goodsId), quantity, productId: saleRuleId }),
    async createOrder({ product: { quantity }, payableAmount, totalAmount }) {
      const order = {
        ...group,
        saleRuleId,
        productId: goodsId,
        payableAmount,
        totalAmount,
        quantity,
        goodsId,
      }
      const created = await send(() => postGroupBuyingOrders(order))
      await tryWechatSubscribeByType(WechatTemplateType.GroupBuyingPayment)
      return created
    },
  }
}

export const readPurchase = (query: Query) =>
  query.type === VirtualProductTypeEnum.GroupBuyingCoupon ? inGroup(query) : alone(query)
