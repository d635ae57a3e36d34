import { countPaidOrder } from '@/features/payment/countPaidOrder'
import { type NavigateParams, PaidProductType } from '@/features/payment/navigateParams'
import { payResultPage } from '@/features/payment/payResultPage'
import { getState } from '@/store/store'

type PaidOrder = Pick<
  NavigateParams,
  'orderId' | 'orderAmount' | 'orderNumber' | 'goodsId' | 'productId' | 'orderType'
>

/** Counts a paid order for the code that brought the member here, and gives the page of its result. */
export function concludePayment(isPaid: boolean, order: PaidOrder) {
  if (isPaid) countPaidOrder(order)
  return payResultPage(isPaid, {
    ...order,
    subsiteId: getState().subsite.entity?.id,
    productType: PaidProductType.VirtualCoupon,
  })
}
