import type { PagedRows } from '@/components/hooks/usePagedList'
import type { Id } from '@/services/client'
import type { ProductCard } from '@/services/goods/productCard'
import { getFrontGoodsBasicInfosV2 } from '@/services/goods/shelfGoods'
import { orNothing } from '@/session/orNothing'

/** Asks anew for one of the goods of a long list. When they were refused, they may have run out, or cost more by now. */
export async function renewGoods({ changeRow }: Pick<PagedRows<ProductCard>, 'changeRow'>, goodsId: Id) {
  const [goods] = (await orNothing(() => getFrontGoodsBasicInfosV2({ goodsIds: goodsId })))?.data ?? []
  if (!goods) return
  changeRow(
    ({ goodsMvo }) => goodsMvo.id === goodsId,
    ({ goodsMvo, ...row }) => ({
      ...row,
      goodsMvo: {
        ...goodsMvo,
        activityTags: goods.activityTags,
        allSellOut: goods.allSellOut,
        goodsEstimatePrice: goods.goodsEstimatePrice,
        marketPrice: goods.marketPrice,
        originalPrice: goods.originalPrice,
        salesPrice: { ...goodsMvo.salesPrice, ...goods.salesPrice },
        memberCardLevelDiscount: goods.memberCardLevelDiscount && {
          ...goodsMvo.memberCardLevelDiscount,
          ...goods.memberCardLevelDiscount,
        },
      },
    }),
  )
}
