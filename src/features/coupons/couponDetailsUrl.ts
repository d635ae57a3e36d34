import type { PageQueries } from '@/platform/navigation/pageQueries'
import { pageUrl } from '@/platform/navigation/url'

const route = '/subpackages/send-coupon/pages/coupon-details/index'

export const couponDetailsUrl = (wanted: PageQueries[typeof route]) => pageUrl(route, wanted)
