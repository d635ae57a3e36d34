import { catalogue } from '@/design/catalogue'
import type { Additions } from '@/design/engine/Decoration'

// prettier-ignore
const allowed = new Set([
  'root', 'searchPage', 'text', 'divider', 'navigator', 'categories',
  'imageAd', 'imageMap', 'carouselImageMap', 'showcase', 'video',
  'products', 'virtualCategoryProducts', 'virtualProducts', 'creditProducts', 'coupon',
  'collage', 'fullPayment', 'flashSale', 'bargainActivity', 'lotteryCodeList',
  'merchShelf', 'merchantList', 'mallActivity', 'mallActivityList',
  'contentCard', 'carouselNotes', 'livePlayerRoom',
])

/** Whatever else the operator has placed, such as a second search box or the member's card, is not drawn here. */
export const otherBlocksLeftOut: Additions = Object.fromEntries(
  Object.keys(catalogue)
    .filter((type) => !allowed.has(type))
    .map((type) => [type, null]),
)
