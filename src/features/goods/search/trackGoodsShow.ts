import type { ProductCard } from '@/services/goods/productCard'
import { Sensors } from '@/session/tracking/analytics'

interface Place {
  goodsShowPagetype: string
  goodsShowFunc: string
  pageName: string
}

const searchResult: Place = { goodsShowPagetype: '搜索结果页', goodsShowFunc: '', pageName: '搜索' }

/** Tells of one page of a list of goods. */
export const trackGoodsShow = (goods: ProductCard[], place = searchResult) =>
  Sensors.track('goods_show', {
    goodsCode: goods.map(({ goodsMvo }) => goodsMvo.id ?? ''),
    goodsName: goods.map(({ name }) => name),
    goodsBrand: goods.map(({ brand }) => brand),
    ...place,
  })
