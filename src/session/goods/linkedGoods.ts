import type { Id } from '@/services/client'
import { getFrontGoodsBasicInfos } from '@/services/goods/shelfGoods'

interface GoodsParams {
  goodsId: Id
  productId: Id
}

/** A link names the goods of one mall. In another, the same product is other goods: those are what it opens. */
export async function toGoodsOfSubsite<Params extends GoodsParams>(params: Params): Promise<Params> {
  const { data } = await getFrontGoodsBasicInfos(params.goodsId, params.productId)
  return { ...params, goodsId: data[0]?.id ?? params.goodsId }
}
