import type { Context } from 'hono'

import { withId } from '../ids'
import { priceOf } from '../promotions/records/priceOf'
import { type Domain, onTheWire, subsiteIdOf } from '../wire'
import { allGoods, type Goods, goodsOf, watermarkJsonOf } from './records/goods'

function describeBasics(goods: Goods) {
  const { product } = goods
  const { value, type } = priceOf(goods)
  return {
    id: goods.id,
    productId: product.id,
    productName: product.name,
    productType: product.type,
    pictureUrl: goods.picture,
    watermarkJson: watermarkJsonOf(product),
    salesPrice: { value, priceType: type },
    marketPrice: { value: product.marketPrice ?? goods.salesPrice },
    originalPrice: goods.salesPrice,
    allSellOut: goodsOf(product.id, goods.subsiteId).every(({ stock }) => stock === 0),
  }
}

/** Goods are asked for by their own ids, or as the first of each product in a mall. */
function findAsked(context: Context) {
  const { goods_ids: goodsIds, product_ids: productIds = '', subsite_id: subsiteId } = context.req.query()
  if (goodsIds) return goodsIds.split(',').flatMap((id) => withId(allGoods, id) ?? [])
  return productIds
    .split(',')
    .flatMap((id) => goodsOf(Number(id), Number(subsiteId) || subsiteIdOf(context))[0] ?? [])
}

export const basicInfos: Domain = (mall) => {
  for (const path of ['/NUBRA-PRODUCT/front/goods/basic_infos', '/NUBRA-PRODUCT/front/goods/basic_infos/v2'])
    mall.get(path, (context) => context.json(onTheWire(findAsked(context).map(describeBasics))))
}
