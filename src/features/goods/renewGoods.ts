import type { PagedRows } from '@/components/hooks/usePagedList'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import type { ProductCard } from '@/services/goods/productCard'
import { getFrontGoodsBasicInfosV2 } from '@/services/goods/shelfGoods'

/** Asks anew for one of the goods of a long list. When they were refused, they may have run out, or cost more by now. */
export async function renewGoods({ changeRow }: Pick<PagedRows<ProductCard>, 'changeRow'>, goodsId: Id) {
  try {
    const [goods] = (await getFrontGoodsBasicInfosV2({ goodsIds: goodsId })).data
    if (!goods) return
    const {
      activityTags,
      allSellOut,
      goodsEstimatePrice,
      marketPrice,
      memberCardLevelDiscount,
      originalPrice,
    } = goods
    changeRow(
      ({ goodsMvo }) => goodsMvo.id === goodsId,
      (row) => ({
        ...row,
        goodsMvo: {
          ...row.goodsMvo,
          activityTags,
          allSellOut,
          goodsEstimatePrice,
          marketPrice,
          originalPrice,
          salesPrice: { ...row.goodsMvo.salesPrice, ...goods.salesPrice },
          memberCardLevelDiscount: memberCardLevelDiscount && {
            ...row.goodsMvo.memberCardLevelDiscount,
            ...memberCardLevelDiscount,
          },
        },
      }),
    )
  } catch (error) {
    captureException(error)
  }
}
