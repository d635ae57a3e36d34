import { ReserveServiceOrderStatus as Status } from '@/common/enums/reservation'
import { useAction } from '@/components/hooks/useAction'
import { usePause } from '@/components/hooks/usePause'
import { tryToPay } from '@/features/payment/tryToPay'
import { toReservations } from '@/features/reservations/reservationPages'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import type { ToPayParam } from '@/services/payment/payment'
import { postServiceReservedActivityOrders } from '@/services/reservations/serviceReservation'

import { type Booking, writeOrder } from './bookingRules'

const TIME_TO_READ = 2000

/** Tells whether the deposit was paid. */
const pay = (toPayParam?: ToPayParam | null) =>
  showLoadingWhile({ title: '获取支付信息' }, () => tryToPay(toPayParam))

/** Orders, pays what is due, and opens the member's reservations where the order now stands. */
export function useApplyOrder(onAccepted: () => void) {
  const pause = usePause()

  async function applyOrder(booking: Booking) {
    onAccepted()
    const { data } = await showLoadingWhile({ title: '正在生成订单' }, () =>
      postServiceReservedActivityOrders(writeOrder(booking)),
    )
    const isSettled = !(Number(data?.orderAmount) > 0) || (await pay(data.toPayParam))
    if (isSettled) showToast({ title: `预约成功,请到${booking.place.name ?? ''}领取` })
    if (await pause(isSettled ? TIME_TO_READ : 0)) toReservations(isSettled ? Status.Payment : Status.Create)
  }

  return useAction(applyOrder, '生成预约订单失败，请重试')
}
