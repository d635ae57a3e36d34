import type { ImageAdPaginationStyle } from '@/components/swiper/ImageAdPagination'

import type { Advertised } from './Advert'

/** What each way of laying out the adverts is given. Lengths are design pixels. */
export interface ArrangementProps {
  adverts: Advertised[]
  width: number
  radius: number
  /** Milliseconds from one advert to the next. */
  interval: number
  playsByItself: boolean
  paginationStyle?: ImageAdPaginationStyle
  onFollow: (advert: Advertised) => void
}

/** The height of an advert that doesn't say how high it is. */
export const USUAL_HEIGHT = 480
