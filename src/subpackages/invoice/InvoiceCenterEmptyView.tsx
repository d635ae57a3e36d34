import { Empty } from '@/components/states/Empty'
import { getImageUrlByGlobal } from '@/store/theme'

export function InvoiceCenterEmptyView({
  text,
  picture = 'icon_parking_invoice_empty.png',
}: {
  text: string
  picture?: string
}) {
  return <Empty picture={getImageUrlByGlobal(encodeURIComponent(picture))} label={text} />
}

export const NoInvoices = ({ text = '暂无发票信息' }: { text?: string }) => (
  <InvoiceCenterEmptyView text={text} picture="empty_ invoice.png" />
)
