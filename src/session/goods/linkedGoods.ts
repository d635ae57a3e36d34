import type { Id } from '@/services/client'
import { getFrontGoodsBasicInfos } from '@/services/goods/shelfGoods'

interface GoodsParams {
  goodsId: Id
  productId: Id
}

/** A link names the goods of one mall. In another mall, the same product has other goods, and the link opens those. */
export async function toGoodsOfSubsite<Params extends GoodsParams>(params: Params): Promise<Params> {
  const { data } = await getFrontGoodsBasicInfos(params.goodsId, params.productId)
  return { ...params, goodsId: data[0]?.id ?? params.goodsId }
}
