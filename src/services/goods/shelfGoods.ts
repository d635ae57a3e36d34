import { type AskedPage, isForAllMalls, isPlatformPage } from '@/store/currentPage'
import { getState } from '@/store/store'

import { type Answer, get, getList, type Id } from '../client'
import type { CreditProductItem } from '../points/creditShop'
import type { GoodsOffer } from './productCard'

/** What a shelf shows of its goods. */
export interface GoodsBasicInfo extends Pick<
  GoodsOffer,
  | 'activityTags'
  | 'allSellOut'
  | 'goodsEstimatePrice'
  | 'marketPrice'
  | 'memberCardLevelDiscount'
  | 'originalPrice'
  | 'salesPrice'
> {
  id: Id
  productId: Id
  productName?: string | null
  productType: string
  pictureUrl?: string | null
  watermarkJson?: string | null
  /** Of the goods, where it has one beside the product's. */
  name?: string | null
  priceInfo?: { executePrice?: { name?: string | null } | null } | null
  merchantInfo?: { name?: string | null } | null
  priceDisplayUnit?: string | null
  salesStartTime?: string | null
  salesEndTime?: string | null
}

export interface GroupBuyingShelfGoods {
  goodsId: Id
  productId: Id
  productName?: string | null
  productType: string
  originPictureUrl?: string | null
  pic?: string | null
  watermarkJson?: string | null
  stock?: number | null
  groupBuyingPrice?: number | null
  salesPrice?: number | null
  groupBuyingQuantity?: number | null
}

const pageTypeForAllMalls = async (page?: AskedPage) =>
  (await isForAllMalls(page)) ? { pageType: 'PLATFORM_INDEX' } : {}

const ofCurrentSubsite = (productIds: Id) => ({ productIds, subsiteId: getState().subsite.entity?.id })

/** A mall knows goods by their product. Several ids are joined with ",", here and in the calls below. */
export const getFrontGoodsBasicInfos = async (goodsIds: Id, productIds: Id): Answer<GoodsBasicInfo[]> =>
  getList(
    '/NUBRA-PRODUCT/front/goods/basic_infos',
    (await isForAllMalls()) ? { goodsIds } : ofCurrentSubsite(productIds),
  )

export const getFrontGoodsBasicInfosV2 = (
  goods: { goodsIds: Id; productIds?: undefined } | { productIds: Id },
): Answer<GoodsBasicInfo[]> =>
  getList(
    '/NUBRA-PRODUCT/front/goods/basic_infos/v2',
    goods.productIds ? ofCurrentSubsite(goods.productIds) : goods,
  )

/** Those that are still sold to groups. */
export const getFrontCollageGoods = async (goodsIds: Id, page?: AskedPage): Answer<GroupBuyingShelfGoods[]> =>
  getList('/GROUP-BUYING/public/group_buying_rules/goods/validate', {
    goodsIds,
    ...(await pageTypeForAllMalls(page)),
  })

/** Those of the points shop. */
export const getFrontCreditProductsGoods = async (
  goodsIds: Id,
  page?: AskedPage,
): Answer<CreditProductItem[]> =>
  getList('/COUPON/front/credit_products/list', { goodsIds, ...(await pageTypeForAllMalls(page)) })

/** Which goods of a shelf can still be bought. */
export const getFrontValidatorsGoods = async (goodsIds: Id, productIds: Id): Answer =>
  (await isPlatformPage())
    ? get('/WEB-API/front/validators/goods', { ids: goodsIds })
    : get('/WEB-API/front/validators/product', { ids: productIds })
