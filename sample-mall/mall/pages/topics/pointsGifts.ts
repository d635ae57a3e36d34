import { pictureOf } from '../../../pictures/addresses'
import { goodsOfOffer, offerById, offerIds as ids } from '../../../points/records/offers'
import type { Blocks } from '../designer/blocks'
import { block, pageDocument } from '../designer/document'
import { margins } from '../parts/margins'
import { sectionTitle } from '../parts/sectionTitle'

type Shelf = Blocks['creditProducts']

const facts: Shelf['controller'] = ['name', 'price', 'market-price', 'inventory']

const shelf = (cardLayout: Shelf['cardLayout'], offerIds: number[], { card, ...more }: Partial<Shelf> = {}) =>
  block('creditProducts', {
    cardLayout,
    entities: offerIds.map((id) => ({ goodsId: goodsOfOffer(offerById(id), 1).id })),
    controller: facts,
    soldout: 'show',
    style: margins,
    card: { style: { borderRadius: 16 }, marketPrice: { style: { color: '#999999' } }, ...card },
    ...more,
  })

const panel = { width: 686, height: 900 }
const panelPicture = pictureOf('banner', {
  title: '积分好礼',
  line: '攒下的心意 换成喜欢的',
  label: 'REWARDS',
  things: '🎁☂️🎟️',
  room: 'green',
  foot: 500,
  ...panel,
})

/** Offers of the points shop in every layout. */
export const pointsGiftsPage = () =>
  pageDocument({
    share: { title: '积分好礼，攒下的心意换成喜欢的' },
    blocks: [
      shelf(5, [ids.withCash, ids.coupon, ids.goods, ids.soldOutToday, ids.soldOut, ids.long], {
        style: { ...margins, paddingTop: 24 },
        card: { merch: { style: { ...panel, borderRadius: 16, backgroundImage: panelPicture } } },
      }),
      sectionTitle('人气兑换'),
      shelf(1, [ids.coupon, ids.couponPackage, ids.withReminder, ids.soldOutToday]),
      sectionTitle('小积分 小确幸'),
      shelf(2, [ids.limited, ids.soldOut, ids.crowd, ids.thin], {
        soldout: 'hide',
        controller: ['name', 'price'],
        card: { title: { style: { textAlign: 'center' } } },
      }),
      sectionTitle('咖啡与点心'),
      shelf(4, [621, 622, 623, 624, ids.otherMall], { controller: ['name', 'price', 'buy'] }),
      sectionTitle('加点钱 换更好'),
      shelf(3, [ids.withCash, ids.long], { controller: [...facts, 'buy'], buyStyle: 0 }),
      sectionTitle('本月之选'),
      shelf(0, [626], {
        controller: [...facts, 'buy'],
        buyStyle: 2,
        style: { ...margins, paddingBottom: 48 },
        card: { ratio: 1.5, title: { style: { fontWeight: 'bold' } } },
      }),
    ],
  })
