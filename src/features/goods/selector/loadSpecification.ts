import type { Id } from '@/services/client'
import { getFrontProductsSpecifications } from '@/services/goods/search'
import type { Goods } from '@/store/records/goods'

/** All that can be chosen of a product, with the stock and the prices of this moment. */
export const loadSpecification = async (productId: Id, { id, subsiteId }: Goods) =>
  (
    await getFrontProductsSpecifications({
      id: Number(productId),
      subsiteId: Number(subsiteId),
      goodsId: Number(id),
    })
  ).data
