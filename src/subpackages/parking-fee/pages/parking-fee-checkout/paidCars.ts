/** A driver may stand at the barrier, and pays once more rather than wait any longer. */
const LONGEST_DELAY = 2 * 60_000

/** When each car was last paid here. It outlives the page: the driver may also come in anew. */
const paidAt = new Map<string, number>()

export const notePaidCar = (carNumber: string) => void paidAt.set(carNumber, Date.now())

/** When the car was paid, if that was so lately that the carpark may not have heard of it. */
export function latelyPaidAt(carNumber: string) {
  const time = paidAt.get(carNumber)
  return time && Date.now() < time + LONGEST_DELAY ? time : undefined
}
