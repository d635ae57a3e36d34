import { pageUrl } from '@/platform/navigation/url'
import type { GroupBuyingProduct } from '@/services/promotions/groupBuying'

/** Leads to the goods whose price the offer shows. Without any goods, the product chooses its own. */
export function offerUrl({
  productId,
  price,
  goodsList,
}: Pick<GroupBuyingProduct, 'productId' | 'price' | 'goodsList'>) {
  const goods = goodsList?.find((each) => each.price === price) ?? goodsList?.[0]
  return pageUrl('/subpackages/product-detail/index', { productId, goodsId: goods?.goodsId })
}
