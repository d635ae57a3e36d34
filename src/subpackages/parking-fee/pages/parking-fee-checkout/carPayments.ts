import { sleep } from '@/common/pure/promises'
import { isKnownTime } from '@/features/parking/isKnownTime'
import { isInDoubt } from '@/features/payment/charged'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { inQuiet } from '@/services/client'
import { type CreatedCarparkOrder, getFrontCarparkOrder } from '@/services/parking/carpark'
import { orNothing } from '@/session/orNothing'
import { rememberCurrent } from '@/session/rememberCurrent'

/** So long, a payment may wait in the payment app, and be made there after all. */
const LONGEST_WAIT = 10 * 60_000

/** A driver may stand at the barrier, and pays once more rather than wait any longer. */
const LONGEST_DELAY = 2 * 60_000

interface OpenOrder extends CreatedCarparkOrder {
  isOpen: () => boolean
}

// By the car's number. Both outlive the page: the driver may also come in anew.
const openOrders = new Map<string, OpenOrder[]>()
const paidAt = new Map<string, number>()

const openOrdersOf = (carNumber: string) => (openOrders.get(carNumber) ?? []).filter(({ isOpen }) => isOpen())

/** Each try to pay is an order of its own, and may be paid late, whatever its payment app has told. */
export function noteOrder(carNumber: string, order: CreatedCarparkOrder) {
  const openUntil = Date.now() + LONGEST_WAIT
  // Nobody else may look it up, and another mall asks for a fee of its own.
  const isCurrent = rememberCurrent('member', 'subsite')
  const isOpen = () => Date.now() < openUntil && isCurrent()
  openOrders.set(carNumber, [...openOrdersOf(carNumber), { ...order, isOpen }])
}

export function notePaidCar(carNumber: string) {
  openOrders.delete(carNumber)
  paidAt.set(carNumber, Date.now())
}

/** When the car was paid, if that was so lately that the carpark may not have heard of it. */
export function latelyPaidAt(carNumber: string) {
  const time = paidAt.get(carNumber)
  return time && Date.now() < time + LONGEST_DELAY ? time : undefined
}

/** Nobody waits long at the barrier. */
const briefly = { ...inQuiet, timeout: 5000 }

function isPaid({ orderId }: CreatedCarparkOrder) {
  const look = async () =>
    !!orderId && isKnownTime((await getFrontCarparkOrder(orderId, briefly)).data.payTime)
  // The first answer after a return to the app is often lost.
  return orNothing(() => look().catch(look))
}

/**
 * The order that has paid for the car, if one has. While the mall may still hear of a payment, it looks again. Ask this
 * before another order, and when a payment has failed.
 */
export const findPaidOrder = (carNumber: string) =>
  showLoadingWhile({ title: '支付结果确认中', mask: true }, async () => {
    for (;;) {
      const orders = openOrdersOf(carNumber)
      const answers = await Promise.all(orders.map(isPaid))
      const paid = orders[answers.indexOf(true)]
      if (paid || !orders.some(isInDoubt)) return paid
      await sleep(3000)
    }
  })
