import { ProductPricingType } from '@/common/enums/product'
import type { Goods } from '@/store/records/goods'

import type { Id } from '../client'

interface SearchedGoods {
  id: Id
  productStyleId?: Id
  subsiteId?: Id
  activityTags?: Goods['activityTags']
  marketPrice?: { value?: number | null } | null
  salesPrice?: { value?: number | null } | null
  displayUnit?: string | null
  merchantName?: string | null
  subsiteName?: string | null
  stepValue?: number | null
  stock?: number | null
  minimumOrderQuantity?: number | null
  goodsEstimatePrice?: Goods['goodsEstimatePrice']
  /** A JSON text. */
  watermarkJson?: string | null
}

/** A product as a search finds it. */
export interface SearchedProduct {
  id: Id
  name: string
  pic?: string | null
  goodsMvo: SearchedGoods
}

const toMerchant = ({ merchantName, subsiteName }: SearchedGoods, type: string) => ({
  id: '',
  name: merchantName || '',
  code: '',
  type,
  subsiteName: subsiteName || '',
})

const transformResponseGoodsVOToGoods = (goods: SearchedGoods) => ({
  id: String(goods.id),
  combineItems: [],
  price: [],
  specifications: [],
  crossborderProduct: false,
  trialProduct: false,
  isDefault: true,
  shelfStatus: true,
  goodsTags: goods.activityTags,
  activityTags: goods.activityTags,
  marketPrice: goods.marketPrice?.value,
  salesPrice: goods.salesPrice?.value,
  priceDisplayUnit: goods.displayUnit,
  merchant: toMerchant(goods, 'SELF'),
  saleCount: 0,
  stepValue: goods.stepValue,
  stock: goods.stock,
  minimumOrderQuantity: goods.minimumOrderQuantity,
  goodsEstimatePrice: goods.goodsEstimatePrice,
  watermarkJson: goods.watermarkJson,
  subsiteId: String(goods.subsiteId ?? ''),
  productStyleId: String(goods.productStyleId ?? ''),
})

const everyCategory = {
  id: -1,
  parentId: -1,
  name: '全部',
  activePic: '',
  categorys: '',
  virtualCategorys: '',
  childrenIds: '',
  haveChildren: false,
  url: '',
  params: { url: '' },
  status: 0,
  target: 0,
}

const toPicture = (url: string) => ({
  id: '',
  name: '',
  digest: '',
  extension: '',
  location: '',
  url,
  thumbnailUrl: '',
  thumbnailUrls: [],
  hasThumb: false,
  hasWater: false,
  width: 1,
  height: 1,
  merchantid: '0',
  sequence: 1,
})

/** The detail of a product out of what the search knows of it, to show until the whole detail is there. */
export const transformFrontGoodsToProduct = ({ id, name, pic, goodsMvo }: SearchedProduct) => ({
  id,
  name,
  good: transformResponseGoodsVOToGoods(goodsMvo),
  goods: [transformResponseGoodsVOToGoods(goodsMvo)],
  specificationGoods: [transformResponseGoodsVOToGoods(goodsMvo)],
  pictures: pic ? [toPicture(pic)] : [],
  merchant: toMerchant(goodsMvo, ''),
  brand: null,
  category: everyCategory,
  crossborderProduct: false,
  type: ProductPricingType.Normal,
})
