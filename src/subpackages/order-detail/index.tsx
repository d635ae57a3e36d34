import { useEffect } from 'react'

import { OrderStatus } from '@/common/enums/order'
import { useAskWhenDue } from '@/components/hooks/useAskWhenDue'
import { useFriendsAnswer } from '@/components/hooks/useFriendsAnswer'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { PartFailure } from '@/components/states/PartFailure'
import { type ActionOrder, getGroupDeadline } from '@/features/orders/actions/actionOrder'
import { actionStyles } from '@/features/orders/actions/actionStyles'
import { getGroupInvitation, getSharedOrderId } from '@/features/orders/actions/groupShare'
import { OrderDetailButtons } from '@/features/orders/actions/OrderDetailButtons'
import { useOrderActions } from '@/features/orders/actions/useOrderActions'
import { NoOrders } from '@/features/orders/NoOrders'
import { isGroupMissing, isWaitingForGroup } from '@/features/orders/orderRules'
import { type ShareRequest, usePageHandlers } from '@/page-shell/pageHandlers'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { VorlinSupportWrapper } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { eventCenter } from '@/platform/events'
import { appRouter, navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showToast } from '@/platform/overlays/toast'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Id } from '@/services/client'
import { getOrderById, getOrderProcessBill, getOrdersGetByMergePaymentId } from '@/services/orders/order'
import { Events } from '@/store/events'

import { BillBlock } from './BillBlock'
import { AddressBlock, CustomsBlock, DeliveryTimeBlock, LogisticsBlock } from './deliveryBlocks'
import { InfoRow } from './InfoRow'
import { LuckyRedPackage } from './LuckyRedPackage'
import { OrderLines } from './OrderLines'
import { getOrderCard } from './orderTexts'
import { getOrders, type ShownOrder, toActionOrder } from './shownOrder'
import { StatusBlock } from './StatusBlock'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/order-detail/index': {
      orderId?: Id
      mergePaymentId?: Id | null
      isMergePaymentOrder?: boolean
    }
  }
}

function answerShare(request: ShareRequest, order?: ActionOrder) {
  const invitation = order && getSharedOrderId(request) && getGroupInvitation(order)
  if (!invitation) return { path: 'pages/platform/index' }
  return {
    path: pageUrl('/subpackages/product-detail/index', invitation.params),
    imageUrl: invitation.picture,
    title: `和我一起拼！${invitation.goodsName}`,
  }
}

/** One goods order, or all orders that wait for one merged payment. */
function OrderDetail() {
  const look = useLook()
  const isLoggedIn = useLoginNeeded()
  const page = usePageInstance()
  const query = usePageQuery<'/subpackages/order-detail/index'>()
  const { orderId = '', mergePaymentId = '' } = query
  const isMerged = query.isMergePaymentOrder === 'true'
  const isNamed = isMerged || orderId !== ''

  async function loadOrder(): Promise<ShownOrder> {
    const { data } = await (isMerged ? getOrdersGetByMergePaymentId(mergePaymentId) : getOrderById(orderId))
    return { ...data, loadedAt: Date.now() }
  }
  const load = useLoad(isLoggedIn && isNamed && loadOrder)
  useFriendsAnswer(load.reload)
  const processBill = useLoadOnShow(
    isLoggedIn && isNamed && !isMerged && (async () => (await getOrderProcessBill(orderId)).data),
  )
  const record = load.data
  const order = record && toActionOrder(record, query)
  const group = order && isWaitingForGroup(order) && order.groupBuyingInfo
  useAskWhenDue([group && getGroupDeadline(group, order.loadedAt)], load.readAgain)
  useLoadingIndicator(load.loading && !record)
  useEffect(() => {
    if (!isNamed) showToast({ title: '获取orderId失败' })
  }, [isNamed])

  const { actions, popups } = useOrderActions({
    actionStyle: actionStyles.detail,
    onCancelled: navigateBackIncludeHome,
    onDeleted() {
      eventCenter.trigger(Events.OrderManageOrderDelete)
      return navigateBackIncludeHome
    },
  })
  usePageHandlers({ onShareAppMessage: (request) => answerShare(request, order) })

  if (!isNamed) return <NoOrders />
  if (load.failed) return <LoadFailure error={load.error} onRetry={load.reload} />
  if (!record || !order) return null

  // What was due together is each for itself once it is paid or cancelled: here, a button would act on one of them.
  const hasButtons = record.orderStatus === OrderStatus.ToBePaid || getOrders(record).length === 1

  const customerServiceClick = () =>
    appRouter.navigateTo({
      url: pageUrl('/subpackages/message-center/pages/client-web-view/index', {
        detailsPagePath: page.path,
        detailsPageParams: JSON.stringify(query),
        productInfo: JSON.stringify(getOrderCard(record)),
      }),
    })

  return (
    <>
      <ScrollArea style={look.column}>
        <VorlinSupportWrapper>
          <StatusBlock order={record} auditProcess={processBill.data?.auditProcess} />
          {isGroupMissing(record) && <PartFailure text="拼团信息加载失败" onRetry={load.reload} />}
          {processBill.failed && <PartFailure text="退款进度加载失败" onRetry={processBill.reload} />}
          <LogisticsBlock order={record} />
          <AddressBlock order={record} />
          <CustomsBlock order={record} />
          <DeliveryTimeBlock order={record} onShowCode={() => actions.onSelfExtractingCodeShow(order)} />
          <OrderLines order={record} />
          <InfoRow icon="icon_service.png" title="在线客服" onPress={customerServiceClick} />
          <BillBlock order={record} />
        </VorlinSupportWrapper>
      </ScrollArea>
      {!!record.orderNumber && <LuckyRedPackage orderNo={record.orderNumber} />}
      {hasButtons && <OrderDetailButtons order={order} actions={actions} isDetail />}
      {popups}
    </>
  )
}

const useLook = createLook(
  { column: { flex: 1, backgroundColor: '#f6f6f6' } },
  { column: { backgroundColor: 'transparent' } },
)

export default withBasicPage()(
  withBasicTheme({ navigatorBar: { share: false }, page: { enableBackgroundImage: true } })(OrderDetail),
)
