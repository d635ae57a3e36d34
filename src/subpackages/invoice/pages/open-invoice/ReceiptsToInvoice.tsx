import { useLayoutEffect } from 'react'

import { InvoiceApplyParamsType, InvoiceConfigType, InvoiceStatus } from '@/common/enums/invoice'
import { PageConfigOrderType } from '@/common/enums/setting'
import { useAction } from '@/components/hooks/useAction'
import { LoadingStatusEnum } from '@/components/lists/LoadMore'
import { PagedList } from '@/components/lists/PagedList'
import { toHistory, toInvoiceForm } from '@/features/invoices/invoicePages'
import { ListItem as OrderManageReceiptItem } from '@/features/receipts/ListItem'
import { useReceipts } from '@/features/receipts/useReceipts'
import { scanCode } from '@/platform/media/scanner'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { parseScanCodeForInvoicing, type PosReceiptRecord } from '@/services/receipts/posReceipt'

import { BarButton, ButtonBar } from '../../ButtonBar'
import { OpenInvoiceEmptyView } from './OpenInvoiceEmptyView'

/** As many as fill the screen. */
const FIRST_ROWS = 5
/** So many pages are looked through by themselves. Whoever has hundreds of old receipts goes on with "查看更多". */
const PAGES_AT_ONCE = 5

const canBeInvoiced = ({ invoice }: PosReceiptRecord) =>
  !!invoice?.enable && (!invoice.id || invoice.invoiceStatus === InvoiceStatus.InvoicingFailed)

/** The till receipts without an invoice, the way to those that have one, and to one that is only on paper. */
export function ReceiptsToInvoice({ supportScanCodeForInvoicing }: { supportScanCodeForInvoicing: boolean }) {
  const { list, refreshItem } = useReceipts()
  const { currentPage, onLoadMore } = list
  const rows = list.rows.filter(canBeInvoiced)
  const goesOn = rows.length < FIRST_ROWS && currentPage % PAGES_AT_ONCE > 0
  // In this moment, a list that goes on must not look empty.
  useLayoutEffect(() => {
    if (goesOn) void onLoadMore()
  }, [currentPage, goesOn, onLoadMore])
  const scan = useAction(scanReceipt)
  return (
    <>
      <PagedList
        list={{
          ...list,
          rows,
          isEmpty: rows.length === 0 && currentPage > 0 && list.status === LoadingStatusEnum.NoMore,
        }}
        keyOf={({ id }) => id}
        renderRow={(detail) => (
          <OrderManageReceiptItem key={detail.id} detail={detail} refreshItem={refreshItem} />
        )}
        placeholder={null}
        empty={<OpenInvoiceEmptyView />}
        noMoreText="没有更多了"
        bottom={null}
      />
      <ButtonBar>
        <BarButton type="default" onPress={toHistory}>
          开票历史
        </BarButton>
        {supportScanCodeForInvoicing && <BarButton onPress={scan.run}>扫码开票</BarButton>}
      </ButtonBar>
    </>
  )
}

async function scanReceipt() {
  const code = await scanCode()
  if (!code) return
  const { data } = await showLoadingWhile({ title: '加载中', mask: true }, () =>
    parseScanCodeForInvoicing(code),
  )
  return () =>
    toInvoiceForm({
      type: InvoiceApplyParamsType.Scan,
      configType: InvoiceConfigType.PosReceipt,
      posReceiptNo: data.posReceiptNo,
      subsiteId: data.subsiteId,
      openInvoiceCurrentTabType: PageConfigOrderType.ShoppingReceipt,
    })
}
