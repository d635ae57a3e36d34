import { VirtualOrderStatus } from '@/common/enums/virtualProduct'
import { useAction } from '@/components/hooks/useAction'
import { useAskWhenDue } from '@/components/hooks/useAskWhenDue'
import { useFriendsAnswer } from '@/components/hooks/useFriendsAnswer'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { PartFailure } from '@/components/states/PartFailure'
import { NoOrders } from '@/features/orders/NoOrders'
import { handOverOrder } from '@/features/virtual-goods/changedOrder'
import { GroupTag } from '@/features/virtual-goods/groupParts'
import {
  isGroupMissing,
  type TimedOrder,
  useOrderStanding,
  withDeadlines,
} from '@/features/virtual-goods/orderStanding'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { VorlinSupportWrapper } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { getCouponOrders } from '@/services/virtual-goods/virtualOrder'

import { Block } from './Block'
import { spendCoupon } from './couponActions'
import { VirtualDetailCoupons } from './coupons/VirtualDetailCoupons'
import { Footer } from './Footer'
import { ExchangeRules, OrderCode, OrderedProduct, OrderFacts, PurchaseNotes } from './orderBlocks'
import { StatusBand } from './StatusBand'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/virtual-order-detail/index': { orderId: Id }
  }
}

/** One order of coupons, bought for money, in a group, or for points. */
function VirtualOrderDetail() {
  const isLoggedIn = useLoginNeeded()
  const { orderId = '' } = usePageQuery<'/subpackages/virtual-order-detail/index'>()

  async function loadOrder(): Promise<TimedOrder> {
    const { data } = await getCouponOrders(orderId)
    // What the page has shown so far is worth more.
    if (order && order.orderStatus === data.orderStatus && isGroupMissing(data)) return order
    const loaded = withDeadlines({ ...data, orderId: Number(orderId) })
    // Such as by a refund, which the member has applied for on a page above this one.
    const isChanged = order && order.orderStatus !== loaded.orderStatus
    if (isChanged) handOverOrder(loaded).catch(captureException)
    return loaded
  }
  const load = useLoad(isLoggedIn && orderId !== '' && loadOrder, [orderId], '接口错误')
  useFriendsAnswer(load.reload)
  const order = load.data
  const isPaid = order?.orderStatus === VirtualOrderStatus.Payment
  useAskWhenDue([isPaid && order.groupEndsAt], load.readAgain)
  useLoadingIndicator(load.loading && !order)

  if (orderId === '') return <NoOrders />
  if (load.failed) return <LoadFailure error={load.error} onRetry={load.reload} />
  if (!order) return null

  const changeStatus = (orderStatus: VirtualOrderStatus) => {
    const changed = { ...order, orderStatus }
    // This overtakes a reload that is under way, which may still bring the old status.
    void load.change(async () => changed)
    handOverOrder(changed).catch(captureException)
  }
  return <ShownOrder order={order} onStatusChange={changeStatus} onReload={load.reload} />
}

function ShownOrder({
  order,
  onStatusChange,
  onReload,
}: {
  order: TimedOrder
  onStatusChange: (status: VirtualOrderStatus) => void
  onReload: () => unknown
}) {
  const look = useLook()
  const standing = useOrderStanding(order)
  const spend = useAction(spendCoupon, '接口错误')
  return (
    <>
      <ScrollArea style={look.column}>
        <VorlinSupportWrapper>
          <StatusBand standing={standing} payBy={order.payBy} />
          <Block>
            <OrderedProduct order={order} />
            {isGroupMissing(order) ? (
              <PartFailure text="拼团信息加载失败" onRetry={onReload} />
            ) : (
              <GroupTag order={order} />
            )}
            {!!order.isQrCode && <OrderCode order={order} />}
            <VirtualDetailCoupons
              itemCoupons={order.items?.[0]?.coupons ?? []}
              orderStatus={standing.status ?? order.orderStatus}
              onUse={spend.run}
            />
          </Block>
          <ExchangeRules order={order} />
          <PurchaseNotes order={order} />
          <OrderFacts order={order} />
        </VorlinSupportWrapper>
      </ScrollArea>
      <Footer order={order} standing={standing} onStatusChange={onStatusChange} />
    </>
  )
}

const useLook = createLook(
  { column: { flex: 1, backgroundColor: '#f6f6f6' } },
  { column: { backgroundColor: 'transparent' } },
)

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(VirtualOrderDetail))
