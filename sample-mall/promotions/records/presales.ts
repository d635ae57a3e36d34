import { days, during, type Moment, onDay, type Period, phaseOf } from '../../clock'
import { productIds } from '../../goods/records/productIds'
import { createMarks } from '../../marks'
import { memberIds } from '../../member/memberIds'

export interface Presale {
  id: number
  productId: number
  mode: 'RESERVE' | 'FULL_PAYMENT'
  price: number
  /** Only who has reserved in this time may buy. */
  reserving?: Period
  buying: Period
  shipsBy?: Moment
  limit?: number
  /** One rule a line. */
  description?: string
}

export const presaleIds = {
  fullPayment: 421,
  beforeReserving: 422,
  reserving: 423,
  beforeBuying: 424,
  buying: 425,
  over: 426,
}

/** Two days to reserve, a day's rest, two days to buy. */
export const reserved = (id: number, productId: number, price: number, firstDay: number): Presale => ({
  id,
  productId,
  price,
  mode: 'RESERVE',
  reserving: during(days(firstDay), days(firstDay + 2)),
  buying: during(days(firstDay + 3), days(firstDay + 5)),
  limit: 1,
  description:
    '1. 实名会员可在预约期内预约。\n2. 预约成功后方可参与抢购，每人限购 1 件。\n3. 数量有限，售完即止。',
})

export const presales: Presale[] = [
  {
    id: presaleIds.fullPayment,
    productId: productIds.presaleFullPayment,
    mode: 'FULL_PAYMENT',
    price: 398,
    buying: during(-days(2), days(5)),
    shipsBy: onDay(12, '23:59:59'),
    description: '1. 预售商品需全款支付。\n2. 按付款顺序发货，发货前可随时退款。',
  },
  reserved(presaleIds.beforeReserving, productIds.presaleBeforeReserving, 799, 1),
  reserved(presaleIds.reserving, productIds.presaleReserving, 1199, -1),
  reserved(presaleIds.beforeBuying, productIds.presaleBeforeBuying, 499, -2.25),
  reserved(presaleIds.buying, productIds.presaleBuying, 588, -4),
  reserved(presaleIds.over, productIds.presaleOver, 298, -6),
]

/** By the presale's id. */
export const presaleReservations = createMarks({
  [memberIds.linXia]: [presaleIds.beforeBuying, presaleIds.buying, presaleIds.over],
})

export const presaleOf = (productId: number) => presales.find((presale) => presale.productId === productId)

export function presaleStageOf({ reserving, buying }: Presale) {
  if (reserving && phaseOf(reserving) === 'coming') return 'WAITING_TO_RESERVE'
  if (reserving && phaseOf(reserving) === 'running') return 'RESERVING'
  return ({ coming: 'WAITING_TO_BUY', running: 'BUYING', over: 'BUY_FINISH' } as const)[phaseOf(buying)]
}
