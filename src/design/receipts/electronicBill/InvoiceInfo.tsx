import { Text, View } from 'react-native'

import { QRCode } from '@/components/codes/QRCode'
import { useLoad } from '@/components/hooks/useLoad'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { openWebPage } from '@/links/webPage'
import { type PosReceiptDetail, validateReceiptsInvoiceStatus } from '@/services/receipts/posReceipt'

import { Separate } from './Paper'

/** Where the shop hands out its invoices on a page of its own: the way there, as a code and as a button. */
export function InvoiceInfo({ bill: { id, invoice } }: { bill: PosReceiptDetail }) {
  const look = useLook()
  const { data } = useLoad(
    Boolean(invoice?.enable) && (async () => (await validateReceiptsInvoiceStatus(id)).data),
    [id],
  )
  const url = data?.invoiceExtractionUrl
  if (!data?.status || !url) return null
  return (
    <>
      <Separate />
      <View style={look.invoice}>
        <Text role="heading" style={look.heading}>
          电子发票提取码
        </Text>
        {data.invoiceExtractionCode ? <Text style={look.code}>{data.invoiceExtractionCode}</Text> : null}
        <QRCode value={url} size={430} />
        <ThemeButton style={look.button} onPress={() => openWebPage(url)}>
          点击开票
        </ThemeButton>
      </View>
    </>
  )
}

const useLook = createLook({
  invoice: { alignItems: 'center', gap: 24, padding: 32 },
  heading: { fontSize: 30, fontWeight: 'bold', color: '#000' },
  code: { fontSize: 28, letterSpacing: 3, color: '#666' },
  button: { width: 430, minHeight: 80 },
})
