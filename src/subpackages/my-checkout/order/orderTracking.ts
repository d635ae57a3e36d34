import { RewardTypeEnum } from '@/common/enums/product'
import { toCamel } from '@/common/pure/texts'
import { decodeOnce } from '@/platform/navigation/url'
import { Sensors } from '@/session/tracking/analytics'
import { CouponTypeChinese, OrderType, RewardType } from '@/session/tracking/analyticsLabels'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { track } from '@/session/tracking/tracker'
import { EC_ORDER_PAY_RESULT } from '@/session/tracking/trackerEvents'
import type { CheckoutCoupon } from '@/store/records/checkout'

import { getItems } from '../checkoutFacts'
import type { PlacedOrder } from './placedOrder'

/** The labels go by the cart's numbers, and the checkout names the same kinds as texts: "SEND_PRESENT". */
const labelOfReward = (rewardType: string) =>
  RewardType[RewardTypeEnum[toCamel(rewardType) as keyof typeof RewardTypeEnum]] ?? ''

/** The analytics service counts items, not orders. */
const describeItems = ({ checkout, order }: PlacedOrder) =>
  checkout.carts.flatMap((cart) =>
    cart.baskets.flatMap((basket) =>
      (basket.basketItems ?? []).map((item) => {
        const rewards = basket.rewards ?? []
        const shared = {
          orderType: OrderType[checkout.orderType ?? ''] ?? '',
          orderId: order.orderNumber,
          goodsCode: item.goods.id,
          goodsAmountPaid: item.payableAmount ?? 0,
          shopOrgname: decodeOnce(cart.cartName ?? ''),
          shopName: decodeOnce(basket.merchantName ?? ''),
          ifInvolvedActivity: rewards.length > 0,
          activityName: rewards.map(({ promotionInfo }) => promotionInfo?.promotionName),
        }
        return { basket, item, rewards, shared }
      }),
    ),
  )

export function trackOrderSubmit(placed: PlacedOrder) {
  const coupons = placed.checkout.coupons ?? []
  const ofCoupons = (read: (coupon: CheckoutCoupon) => unknown) =>
    coupons.length > 0 ? coupons.map(read) : ''
  for (const { basket, rewards, shared } of describeItems(placed)) {
    Sensors.track(SensorsEvent.OrderSubmit, {
      ...shared,
      deliveryType: basket.deliveryModes[0]?.name,
      ifUseCoupon: coupons.length > 0,
      couponType: ofCoupons(({ couponType }) => CouponTypeChinese[couponType ?? '']),
      couponName: ofCoupons(({ name }) => name),
      couponAmount: ofCoupons(({ rewardValue }) => rewardValue),
      activityType: rewards.map(({ rewardType }) => labelOfReward(rewardType)),
      activityDiscount: rewards.map(({ value }) => value),
    })
  }
}

export function trackOrderPay(placed: PlacedOrder) {
  for (const { item, shared } of describeItems(placed)) {
    Sensors.track(SensorsEvent.OrderPay, {
      ...shared,
      goodsName: item.goods.name,
      goodsQuantity: item.quantity,
      goodsAmountPayable: item.amount ?? 0,
      orderAmount: placed.checkout.payableAmount,
      orderActualAmount: placed.checkout.amount,
    })
  }
}

export const trackPayResult = ({ checkout, order }: PlacedOrder, isSuccess: boolean) =>
  track({
    name: EC_ORDER_PAY_RESULT,
    trigger: 'navigateToPayResultPage',
    data: {
      orderNo: order.orderNumber,
      goodsList: getItems(checkout).map(({ goods, quantity }) => ({
        skuId: goods.id,
        skuName: goods.name,
        qty: quantity,
      })),
      couponList: [],
      standardAmount: checkout.amount,
      promoDeductedAmount: checkout.promotionDiscountAmount,
      couponDeductedAmount: checkout.couponDiscountAmount,
      pointUsed: checkout.pointDeductionInfo?.totalActualUsePoint ?? 0,
      pointDeductedAmount: checkout.pointDeductionInfo?.totalActualTotalDeductionAmount ?? 0,
      freightAmount: checkout.freightAmount,
      payableAmount: checkout.payableAmount,
      isSuccess,
    },
  })
