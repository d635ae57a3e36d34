import { InvoiceApplyParamsType, InvoiceConfigType } from '@/common/enums/invoice'
import { PageConfigOrderType } from '@/common/enums/setting'
import { useAction } from '@/components/hooks/useAction'
import { PagedList } from '@/components/lists/PagedList'
import { toHistory, toInvoiceForm } from '@/features/invoices/invoicePages'
import { ListItem as OrderManageReceiptItem } from '@/features/receipts/ListItem'
import { useReceipts } from '@/features/receipts/useReceipts'
import { scanCode } from '@/platform/media/scanner'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { parseScanCodeForInvoicing } from '@/services/receipts/posReceipt'

import { BarButton, ButtonBar } from '../../ButtonBar'
import { OpenInvoiceEmptyView } from './OpenInvoiceEmptyView'

/** The member's till receipts, the way to those that are invoiced already, and to one that is only on paper. */
export function ReceiptsToInvoice({ supportScanCodeForInvoicing }: { supportScanCodeForInvoicing: boolean }) {
  const { list, refreshItem } = useReceipts()
  const scan = useAction(scanReceipt)
  return (
    <>
      <PagedList
        list={list}
        keyOf={({ id }) => id}
        renderRow={(detail) => (
          <OrderManageReceiptItem key={detail.id} detail={detail} refreshItem={refreshItem} />
        )}
        placeholder={null}
        empty={<OpenInvoiceEmptyView />}
        noMoreText="没有更多了"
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
