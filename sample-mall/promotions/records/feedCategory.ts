import { productIds as ids } from '../../goods/records/productIds'
import { virtualCategories } from '../../goods/records/virtualCategories'

export const feedCategoryId = 951

/** Three pages of twelve, with every kind of promotion. The thin product has no picture, so the feed leaves it out. */
// prettier-ignore
virtualCategories.push({
  id: feedCategoryId,
  name: '刷好物',
  productIds: [
    ids.flashRunning, ids.video, ids.twoOpenGroups, ids.presaleReserving, ids.colourAndSize, ids.promotionPrice,
    ids.coupon, ids.couponGroup, ids.notYetOnSale, ids.presaleFullPayment, ids.estimatePrice, ids.memberPrice,
    ids.weighed, ids.watermarked, ids.limitThree, ids.soldOut, ids.selfRun, ids.bargainRunning,
    ids.flashComing, ids.presaleBuying, ids.presaleOver, ids.combined, ids.thin, ids.long,
    ids.tulips, ids.candle, ids.bodyLotion, ids.trenchCoat, ids.dress, ids.runningShoes, ids.teddy, ids.croissant,
  ],
})
