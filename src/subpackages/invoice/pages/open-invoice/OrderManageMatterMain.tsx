import { InvoiceApplyParamsType, InvoiceConfigType, InvoiceStatus } from '@/common/enums/invoice'
import { PageConfigOrderType } from '@/common/enums/setting'
import { PagedList } from '@/components/lists/PagedList'
import { Fact } from '@/components/texts/Fact'
import { Price } from '@/components/texts/Price'
import { toInvoiceForm } from '@/features/invoices/invoicePages'
import { OrderPrice } from '@/features/orders/OrderPrice'
import { getFrontInvoicesOrdersMine, type InvoiceOrder } from '@/services/invoices/invoice'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { Card, CardButtons, CardHead } from '../../cards/Card'
import { GoodsStrip, Pieces } from '../../cards/GoodsStrip'
import { PER_PAGE, useInvoiceList } from '../../useInvoiceList'
import { OpenInvoiceEmptyView } from './OpenInvoiceEmptyView'

const uninvoiced = {
  perPage: PER_PAGE,
  field: 'orderCreateTime',
  order: 'desc',
  queryStatusEnums: 'NOT_INVOICED,INVOICING_FAILED',
} as const

/** The goods orders that have no invoice yet, or whose invoice has failed. */
export function OrderManageMatterMain() {
  const list = useInvoiceList(
    async (page) => (await getFrontInvoicesOrdersMine({ page, ...uninvoiced })).data,
    [],
    requestErrorHandler,
  )
  return (
    <PagedList
      list={list}
      keyOf={({ order }) => order.id}
      renderRow={(detail) => <OrderManageMatterItem detail={detail} />}
      placeholder={null}
      empty={<OpenInvoiceEmptyView />}
      noMoreText="没有更多了"
    />
  )
}

function OrderManageMatterItem({ detail: { order, invoice } }: { detail: InvoiceOrder }) {
  const hasFailed = !!invoice && invoice.status !== InvoiceStatus.NotInvoiced
  const openForm = () =>
    toInvoiceForm({
      id: invoice?.id ?? '',
      type: invoice ? InvoiceApplyParamsType.Edit : InvoiceApplyParamsType.Apply,
      orderId: order.id,
      configType: InvoiceConfigType.Goods,
      openInvoiceCurrentTabType: PageConfigOrderType.Order,
      merchantId: order.merchantId,
    })
  return (
    <Card>
      <CardHead
        subsiteName={order.subsiteName}
        status={hasFailed ? '开票失败' : '未开票'}
        highlighted={!hasFailed}
      />
      <Fact isBill label="订单编号">
        {order.orderNo}
      </Fact>
      <Fact isBill label="预计可开票金额">
        {order.invoiceAmount != null && <Price sign="¥" amount={order.invoiceAmount} />}
      </Fact>
      <Fact isBill label="订单时间">
        {order.createTime}
      </Fact>
      {!!order.items?.length && (
        <GoodsStrip items={order.items}>
          <OrderPrice amount={order.totalAmount} />
          <Pieces quantity={order.quantity} />
        </GoodsStrip>
      )}
      <CardButtons buttons={[{ label: invoice ? '修改发票' : '申请发票', onPress: openForm }]} />
    </Card>
  )
}
