import { useEffect, useState } from 'react'

import { OrderStatusReq } from '@/common/enums/order'
import { TopNavigationBar } from '@/components/bars/TopNavigationBar'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useFriendsAnswer } from '@/components/hooks/useFriendsAnswer'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { drawRows } from '@/components/lists/drawRows'
import { PagedList, type PagedListProps } from '@/components/lists/PagedList'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { captureException } from '@/services/errorReporter'
import { getOrderInfoById, getOrdersMine } from '@/services/orders/order'

import type { ActionStyle } from '../actions/actionStyles'
import { useOrderActions } from '../actions/useOrderActions'
import { NoOrders } from '../NoOrders'
import { storedValueCardOrderTypes } from '../orderRules'
import { type ListedOrder, toListedOrder } from './listedOrder'
import { OrderCard } from './OrderCard'

export const tabsData = [
  { title: '待支付', status: OrderStatusReq.UnPay },
  { title: '待发货', status: OrderStatusReq.UnSend },
  { title: '待收货', status: OrderStatusReq.UnReceive },
  { title: '待评价', status: OrderStatusReq.UnComment },
  { title: '全部', status: OrderStatusReq.All },
]

export interface OrderListProps extends Pick<PagedListProps<ListedOrder>, 'onScroll' | 'onPull'> {
  actionStyle: ActionStyle
  /** The status to begin with. */
  orderType: OrderStatusReq
  /** Lists the orders of stored-value cards, which are otherwise left out. */
  isStoredValueCardOrder?: boolean
  /** Is told which orders the list holds, and of which tab. */
  setOrderData?: (orders: ListedOrder[], tabTitle?: string) => void
}

const keyOf = ({ id }: ListedOrder) => id

/** A member's goods orders by status, with their actions. They are read again at each return to the page or the app. */
export function OrderList({
  actionStyle,
  orderType,
  isStoredValueCardOrder,
  setOrderData,
  ...scrolling
}: OrderListProps) {
  const isLoggedIn = useIsLoggedIn()
  const [type, setType] = useState(orderType)
  const tabTitle = tabsData.find(({ status }) => status === type)?.title

  async function loadPage(page: number) {
    const filter = isStoredValueCardOrder ? 'orderTypes' : 'excludeOrderTypes'
    const { data } = await getOrdersMine({ type, page, [filter]: storedValueCardOrderTypes.join(',') })
    return { result: data.orderData.map((order) => toListedOrder(order)), totalPage: data.totalPage }
  }
  const list = usePagedList(isLoggedIn && loadPage, [type, isStoredValueCardOrder], captureException, {
    keyOf,
  })
  useFriendsAnswer(list.readAgain)
  useLoadingIndicator(list.loading && list.currentPage === 0, { mask: actionStyle.masksLoads })
  useEffect(() => setOrderData?.(list.rows, tabTitle), [setOrderData, list.rows, tabTitle])

  const { actions, popups } = useOrderActions({
    actionStyle,
    tabTitle,
    onCancelled: list.readAgain,
    onReceived: list.readAgain,
    onDeleted: ({ id }) => list.removeRow((order) => order.id === id),
  })

  async function onItemCountDownCompleted(id: string) {
    const isLapsed = (order: ListedOrder) => order.id === id
    if (type !== OrderStatusReq.All) return list.removeRow(isLapsed)
    const fresh = toListedOrder((await getOrderInfoById(Number(id))).data)
    list.changeRow(isLapsed, () => fresh)
  }

  return (
    <>
      <TopNavigationBar tabs={tabsData} status={type} customBackgroundEnabled onItemClick={setType} />
      <PagedList
        key={type}
        list={list}
        keyOf={keyOf}
        renderRow={(order) => <OrderCard key={order.id} order={order} actions={actions} />}
        placeholder={null}
        empty={<NoOrders />}
        bottom={<VorlinSupport />}
        {...scrolling}
      />
      {drawRows(
        list.rows,
        ({ id, payBy }) =>
          payBy !== undefined && (
            <Alarm key={id} at={payBy} onRing={() => onItemCountDownCompleted(id).catch(captureException)} />
          ),
      )}
      {popups}
    </>
  )
}

const DAY = 24 * 60 * 60 * 1000

/** Stands outside the cards: an order also lapses while its card is scrolled away. */
function Alarm({ at, onRing }: { at: number; onRing: () => void }) {
  useDeadline(at, onRing, DAY)
  return null
}
