import { catalogue } from '@/design/catalogue'
import type { Additions } from '@/design/engine/Decoration'

// prettier-ignore
const allowed = new Set([
  'root', 'search', 'divider', 'text', 'navigator', 'notification', 'video',
  'imageAd', 'imageMap', 'carouselImageMap', 'showcase',
  'products', 'virtualProducts', 'creditProducts', 'merchShelf', 'flashSale', 'bargainActivity', 'coupon',
  'mallActivity', 'mallActivityList', 'livePlayerRoom', 'contentCard', 'memberQRCode',
  'merchantInfo', 'merchantGuide', 'merchantProduct', 'merchantNotes',
])

/** A merchant's page leaves out every other component, group buying too. */
export const merchantBlocks: Additions = Object.fromEntries(
  Object.keys(catalogue)
    .filter((type) => !allowed.has(type))
    .map((type) => [type, null]),
)
