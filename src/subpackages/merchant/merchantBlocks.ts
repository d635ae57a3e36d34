import { drawOnly } from '@/design/engine/Decoration'

/** A merchant's page leaves out every other component, group buying too. */
// prettier-ignore
export const merchantBlocks = drawOnly([
  'root', 'search', 'divider', 'text', 'navigator', 'notification', 'video',
  'imageAd', 'imageMap', 'carouselImageMap', 'showcase',
  'products', 'virtualProducts', 'creditProducts', 'merchShelf', 'flashSale', 'bargainActivity', 'coupon',
  'mallActivity', 'mallActivityList', 'livePlayerRoom', 'contentCard', 'memberQRCode',
  'merchantInfo', 'merchantGuide', 'merchantProduct', 'merchantNotes',
])
