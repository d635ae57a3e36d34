import { routeOf } from '../pages/example'
import type { Visit } from './visits'

const blocksInTwoSteps =
  'The design names the blocks, and those of coupons and activities ask for the member’s state of what they have listed.'

/** Why these pages need more than two round trips in a row. */
const reasons: Record<string, string> = {
  '/pages/home/index': blocksInTwoSteps,
  '/pages/member-center/index':
    'The design tells whether a delivery shows; the latest order names its parcel, and the parcel its track.',
  '/pages/platform/index':
    'The design names the blocks, and the advert is put off by a second so that they load first.',
  '/subpackages/aggregation/index':
    'The page is read only in a mall that it is for; it names the designs of its tabs, and these their blocks.',
  '/subpackages/category/index':
    'The operator’s template loads the categories once it is chosen, and the first category names the goods.',
  '/subpackages/content/pages/detail/index':
    'The feed names the next video, which is loaded ahead, and that names its author and goods; the first shows after two trips.',
  '/subpackages/coupons-center/index':
    'The mall’s setting and its history switch settle the source together; the source has tabs, and the first tab a list.',
  '/subpackages/credit-shop/pages/credit-shop-details/index':
    'The offer names its coupon, and the coupon’s type tells whether it has merchants.',
  '/subpackages/electronic-bill/pages/detail/index':
    'The default design is fetched only where the operator has none; its block loads the bill, and the bill tells what goes with it.',
  '/subpackages/feed-flow/index':
    'The list names the products, each product its goods, and only goods without a group are asked for a presale or a bargain.',
  '/subpackages/invoice/pages/invoice-detail/index':
    'The receipt or order names its invoice, and that the first of its chain, by which the newest is found.',
  '/subpackages/mall-activity/pages/ticket-choice/index':
    'The first day names the rounds, and the first round the ticket that is priced.',
  '/subpackages/merchant/index':
    'A scanned code names the merchant, the merchant its design, and the design the blocks.',
  '/subpackages/my-checkout/index':
    'The back end keeps the checkout: it lists its coupons, then picks the best of them, and then prices it with these.',
  '/subpackages/order-detail/index':
    'Only the order tells that it has a group, and it shows with its group; after-sales and the red package go by its number.',
  '/subpackages/product-detail/index':
    'A coupon product names its coupon, and the coupon’s type tells whether it has merchants.',
  '/subpackages/topic/index': blocksInTwoSteps,
}

const tellTrip = (calls: string[]) => calls.map((call) => call.replace(/[?{].*/s, '').trim()).join(', ')

/** Of each route, the visit that took the most round trips, where they were more than two. */
export function findLongRoads(visits: Visit[]) {
  const longestLast = visits
    .filter(({ trips }) => trips.length > 2)
    .toSorted((a, b) => a.trips.length - b.trips.length)
  const longest = new Map(longestLast.map((visit) => [routeOf(visit.address), visit]))
  const explained: string[] = []
  const unexplained: string[] = []
  for (const [route, { address, trips }] of longest) {
    const reason = reasons[route]
    if (reason) explained.push(`${route}, ${trips.length} trips: ${reason}`)
    else unexplained.push([address, ...trips.map(tellTrip)].join('\n              '))
  }
  const visited = new Set(visits.map(({ address }) => routeOf(address)))
  const needless = Object.keys(reasons)
    .filter((route) => visited.has(route) && !longest.has(route))
    .map((route) => `${route} took no more than two trips: its reason is not needed`)
  return { explained, unexplained, needless }
}
