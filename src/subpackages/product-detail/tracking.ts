import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'

import type { Shown } from './useProduct'

/** Tells the analytics service what the member has done on the page; without an action, that they have seen it. */
export function trackProduct({ product, goods }: Shown, action?: string, quantity?: number) {
  // The offers report their loads with an empty name, and those are no further views.
  const isView = action === undefined
  Sensors.track(isView ? SensorsEvent.GoodsViewDetail : SensorsEvent.GoodsViewDetailClick, {
    productId: product.id,
    goodsId: goods.id,
    goodsName: product.name,
    goodsPrice: goods.salesPrice,
    merchantName: product.merchant?.name,
    ...(!isView && { buttonName: action, quantity }),
  })
}
