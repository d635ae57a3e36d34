import { getTrackedMallName, trackCartAdd } from '@/design/shared/shelf/trackCartAdd'
import type { ProductCard } from '@/services/goods/productCard'
import { Sensors } from '@/session/tracking/analytics'
import { MerchantPageClickType, SensorsEvent } from '@/session/tracking/analyticsVocabulary'

export const trackOpen = ({ name, goodsMvo }: ProductCard, merchantName?: string) =>
  Sensors.track(SensorsEvent.BrandpageClick, {
    brandpage_name: merchantName,
    brandpage_clicktype: MerchantPageClickType.Product,
    author_name: '',
    author_id: '',
    note_id: '',
    note_name: '',
    note_label: '无',
    goods_code: goodsMvo.id ?? '',
    goods_name: name,
  })

export function trackBuy({ brand, goodsMvo }: ProductCard) {
  const goods = { goodsCode: String(goodsMvo.id), goodsName: goodsMvo.name }
  Sensors.track(SensorsEvent.GoodsViewShopClick, {
    ...goods,
    // The search does not tell the merchant's name.
    shopName: '',
    shopOrgname: getTrackedMallName(),
    shopClickType: '加入购物车',
  })
  trackCartAdd({ ...goods, priceName: goodsMvo.salesPrice?.name, shopName: brand })
}
