import { drawOnly } from '@/design/engine/Decoration'

/** Whatever else the operator has placed, such as a second search box or the member's card, is not drawn here. */
// prettier-ignore
export const otherBlocksLeftOut = drawOnly([
  'root', 'searchPage', 'text', 'divider', 'navigator', 'categories',
  'imageAd', 'imageMap', 'carouselImageMap', 'showcase', 'video',
  'products', 'virtualCategoryProducts', 'virtualProducts', 'creditProducts', 'coupon',
  'collage', 'fullPayment', 'flashSale', 'bargainActivity', 'lotteryCodeList',
  'merchShelf', 'merchantList', 'mallActivity', 'mallActivityList',
  'contentCard', 'carouselNotes', 'livePlayerRoom',
])
