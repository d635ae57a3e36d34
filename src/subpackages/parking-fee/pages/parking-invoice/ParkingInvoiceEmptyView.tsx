import { Empty } from '@/components/states/Empty'
import { getImageUrlByGlobal } from '@/store/theme'

export const ParkingInvoiceEmptyView = ({ text }: { text: string }) => (
  <Empty picture={getImageUrlByGlobal('icon_parking_invoice_empty.png')} label={text} />
)
