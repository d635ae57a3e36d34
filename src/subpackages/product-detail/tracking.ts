import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'

import type { Shown } from './useProduct'

/** Tells the analytics service what the member has done on the page; without an action, that they have seen it. */
export function trackProduct({ product, goods }: Shown, action?: string, quantity?: number) {
  Sensors.track(action ? SensorsEvent.GoodsViewDetailClick : SensorsEvent.GoodsViewDetail, {
    productId: product.id,
    goodsId: goods.id,
    goodsName: product.name,
    goodsPrice: goods.salesPrice,
    merchantName: product.merchant?.name,
    ...(action && { buttonName: action, quantity }),
  })
}
