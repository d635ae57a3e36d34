import { CreditEshopProductType } from '@/common/enums/creditShop'
import { OrderTypeEnum } from '@/common/enums/order'
import { VirtualProductTypeEnum } from '@/common/enums/virtualProduct'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { postCheckoutBuyNow } from '@/services/checkout/checkout'
import { type CreditProductDetail, postCreditVirtualProductCheckouts } from '@/services/points/creditShop'
import { saveVirtualProductCheckout } from '@/session/points/saveVirtualProductCheckout'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { describeSubsite } from '@/store/selectors'
import { dispatch } from '@/store/store'
import { getCheckoutPathByTenant } from '@/store/tenant'

type Product = CreditProductDetail['creditProduct']

async function prepareGoods({ goodsId, saleRuleId }: Product, quantity: number) {
  const checkoutActivity = { orderType: OrderTypeEnum.CreditEshop, activityId: String(saleRuleId) }
  await postCheckoutBuyNow({ goodsId: String(goodsId), quantity, checkoutActivity })
  return () => appRouter.navigateTo({ url: pageUrl(getCheckoutPathByTenant(), checkoutActivity) })
}

async function prepareCoupon({ goodsId, saleRuleId, name }: Product, quantity: number) {
  const wanted = { goodsId, saleRuleId, quantity }
  const { data } = await postCreditVirtualProductCheckouts({
    ...wanted,
    type: VirtualProductTypeEnum.CreditEshop,
  })
  Sensors.track(SensorsEvent.PointsOrderClick, {
    user_orgname: describeSubsite().name,
    points_order_type: '立即兑换',
    points_order_goods: name,
    points_order_number: quantity,
  })
  return () => {
    dispatch(saveVirtualProductCheckout(data))
    appRouter.navigateTo({
      url: pageUrl('/subpackages/credit-shop/pages/credit-shop-checkout/index', wanted),
    })
  }
}

/** Gives what opens the checkout: for goods that of the mall, for coupons that of the points shop. */
export async function beginExchange(product: Product, quantity: number) {
  const isGoods = product.productType === CreditEshopProductType.Points
  const prepare = isGoods ? prepareGoods : prepareCoupon
  try {
    return await showLoadingWhile({ title: '结算中' }, () => prepare(product, quantity))
  } catch (error) {
    return requestErrorHandler(error, isGoods ? '请求异常' : '接口错误')
  }
}
