import {
  ActivityOrderStatus,
  MyTicketPurchaseOrderRequestStatus as Ticket,
} from '@/common/enums/mallActivity'
import { MenuContentOrderType as Shortcut, OrderStatusReq } from '@/common/enums/order'
import { ReserveServiceOrderStatus } from '@/common/enums/reservation'
import { OrderMergeTabSequencesItemType as Tab } from '@/common/enums/setting'
import { VirtualOrderStatusReq } from '@/common/enums/virtualProduct'

type ByShortcut<Status> = Partial<Record<string, Status>>

const ofCards: ByShortcut<OrderStatusReq> = {
  [Shortcut.Create]: OrderStatusReq.UnPay,
  [Shortcut.Stockout]: OrderStatusReq.UnReceive,
  [Shortcut.Receive]: OrderStatusReq.UnComment,
}

const ofGoods: ByShortcut<OrderStatusReq> = { ...ofCards, [Shortcut.Payment]: OrderStatusReq.UnSend }

const ofVirtualGoods: ByShortcut<VirtualOrderStatusReq> = {
  [Shortcut.Create]: VirtualOrderStatusReq.Create,
  [Shortcut.Payment]: VirtualOrderStatusReq.Payment,
  [Shortcut.SendOrder]: VirtualOrderStatusReq.Refund,
}

const ofTickets: ByShortcut<Ticket> = {
  [Shortcut.WaitPay]: Ticket.WaitPay,
  [Shortcut.WaitAudit]: Ticket.WaitAudit,
  [Shortcut.AuditApproved]: Ticket.WaitConsume,
  [Shortcut.Participated]: Ticket.Consumed,
  [Shortcut.Canceled]: Ticket.Canceled,
}

const ofReservations: ByShortcut<ReserveServiceOrderStatus> = {
  [Shortcut.Create]: ReserveServiceOrderStatus.Create,
  [Shortcut.Payment]: ReserveServiceOrderStatus.Payment,
  [Shortcut.Receive]: ReserveServiceOrderStatus.Receive,
  [Shortcut.Participated]: ReserveServiceOrderStatus.Close,
  [Shortcut.Canceled]: ReserveServiceOrderStatus.Cancel,
}

/** The status on which each tab begins. A shortcut of the member centre names one tab, and a `type` for it. */
export function getFirstStatuses(tab?: string, type?: string) {
  const typeFor = (...tabs: string[]) => (tab && type && tabs.includes(tab) ? type : '')
  const ofReservation = typeFor(Tab.ServiceReservedActivity)
  return {
    orderType: ofGoods[typeFor(Tab.Order)] ?? OrderStatusReq.All,
    storedValueCardStatus: ofCards[typeFor(Tab.StoredValueCard)] ?? OrderStatusReq.All,
    virtualStatus: ofVirtualGoods[typeFor(Tab.SaleCoupon, Tab.CreditEshop)] ?? VirtualOrderStatusReq.All,
    activityOrderStatus: ofTickets[typeFor(Tab.MallActivityNew)] ?? ActivityOrderStatus.All,
    reserveServiceOrderStatus: ofReservation
      ? (ofReservations[ofReservation] ?? ReserveServiceOrderStatus.All)
      : ReserveServiceOrderStatus.Payment,
  }
}
