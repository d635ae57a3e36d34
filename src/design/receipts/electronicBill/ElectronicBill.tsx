import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getPosReceiptsId } from '@/services/receipts/posReceipt'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { getImageUrlByGlobal } from '@/store/theme'

import { BillDetails } from './BillDetails'
import { BasicInfo, OrderCode, Title, type TitleSettings } from './BillHead'
import { InvoiceInfo } from './InvoiceInfo'
import { Paper } from './Paper'
import { PayAwardBar } from './PayAwardBar'
import { Products } from './Products'
import { ShoppingReceipt } from './ShoppingReceipt'

/** The bill that the page's address names: on paper of our own, or as the till printed it. */
export default function ElectronicBill(title: TitleSettings) {
  const { billId: id = '' } = usePageQuery()
  const load = useLoad(
    useIsLoggedIn() && id !== '' && (async () => (await getPosReceiptsId({ id })).data),
    [id],
    requestErrorHandler,
  )
  useLoadingIndicator(load.loading)

  const bill = load.data
  if (load.failed) return <LoadFailure error={load.error} onRetry={load.reload} />
  // A shared page names its design, and never the sharer's bill.
  if (!id || bill === null)
    return <Empty picture={getImageUrlByGlobal('empty_ invoice.png')} label="暂无数据" />
  if (!bill) return null
  if (bill.showContent?.length) return <ShoppingReceipt shoppingReceipt={bill.showContent} />
  return (
    <>
      <PayAwardBar />
      <Paper>
        <Title {...title} mall={bill.subsiteVo?.name} />
        <OrderCode orderNo={bill.orderNo} />
        <BasicInfo bill={bill} />
        <Products products={bill.products} />
        <BillDetails bill={bill} />
        <InvoiceInfo bill={bill} />
      </Paper>
    </>
  )
}
