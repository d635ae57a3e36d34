import { InvoiceStatus } from '@/common/enums/invoice'
import { getInvoiceStatusName } from '@/common/pure/invoiceTexts'
import { PagedList } from '@/components/lists/PagedList'
import { Fact } from '@/components/texts/Fact'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'
import { getPosReceiptInvoicesMine, type PosReceiptInvoiceRecord } from '@/services/receipts/posReceipt'

import { Card, CardButtons, CardHead } from '../../cards/Card'
import { NoInvoices } from '../../InvoiceCenterEmptyView'
import { summarizeProducts } from '../../invoiceLabels'
import { PER_PAGE, useInvoiceList } from '../../useInvoiceList'
import { withInvoicePage } from '../../withInvoicePage'

const { NotInvoiced, Invoicing, InvoicingFailed, Invoiced } = InvoiceStatus

const toBill = (billId: Id) =>
  appRouter.navigateTo({ url: pageUrl('/subpackages/electronic-bill/pages/detail/index', { billId }) })

/** The till receipts for which an invoice was asked. */
function InvoiceHistoryPage() {
  const list = useInvoiceList(
    async (page) => (await getPosReceiptInvoicesMine({ page, perPage: PER_PAGE })).data,
  )
  useNavigationTitle('电子小票')
  return (
    <PagedList
      list={list}
      keyOf={({ id }) => id}
      renderRow={(detail) => <InvoiceHistoryListItem detail={detail} />}
      placeholder={null}
      empty={<NoInvoices />}
    />
  )
}

function InvoiceHistoryListItem({ detail }: { detail: PosReceiptInvoiceRecord }) {
  const { posReceiptId } = detail
  const status = [NotInvoiced, Invoicing, InvoicingFailed, Invoiced].find(
    (named) => named === detail.invoice?.invoiceStatus,
  )
  return (
    <Card>
      <CardHead
        subsiteName={detail.subsiteVo?.name}
        status={getInvoiceStatusName(status)}
        highlighted={status === NotInvoiced}
      />
      <Fact label="商品信息">{summarizeProducts(detail.products)}</Fact>
      <Fact label="小票编号">{detail.posReceiptNo}</Fact>
      <Fact label="订单时间">{detail.createTime}</Fact>
      <CardButtons
        buttons={posReceiptId ? [{ label: '查看发票', onPress: () => toBill(posReceiptId) }] : []}
      />
    </Card>
  )
}

export default withInvoicePage(InvoiceHistoryPage)
