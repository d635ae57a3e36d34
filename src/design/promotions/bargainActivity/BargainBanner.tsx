import type { OfferPeriod } from '../timedOffers/countDownInfo'
import { OfferBanner } from '../timedOffers/OfferBanner'

export const bargainWords = { tag: '砍价享', banner: '距活动', beforeStart: '距开始', beforeEnd: '距结束' }

const pictures = { classic: 'bargain_shelf_banner.png', title: 'bargain_shelf_title.png' }

/** Lies along the lower edge of the picture of what is bargained for. */
export const BargainBanner = ({ period }: { period: OfferPeriod }) => (
  <OfferBanner period={period} words={bargainWords} pictures={pictures} />
)
