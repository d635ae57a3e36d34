import { Text, View } from 'react-native'

import { InvoiceConfigType, InvoiceStatus } from '@/common/enums/invoice'
import { getInvoiceStatusName } from '@/common/pure/invoiceTexts'
import { createLook } from '@/components/look'
import { toDetailOf, toInvoiceForm } from '@/features/invoices/invoicePages'
import { OrderPrice } from '@/features/orders/OrderPrice'
import type { InvoiceOrder } from '@/services/invoices/invoice'

import { Card, CardButtons, CardHead } from '../cards/Card'
import { GoodsStrip, Pieces } from '../cards/GoodsStrip'
import { getContentLabel, getTitleTypeLabel } from '../invoiceLabels'
import { getCentreButtons, leadsToDetail, type ListTab } from './centreButtons'

/** A goods order with its invoice, and what can be done about it on this tab. */
export function InvoiceOrderCard({ row, tab }: { row: InvoiceOrder; tab: ListTab }) {
  const look = useLook()
  const { order, invoice } = row
  const status = invoice ? invoice.status : InvoiceStatus.NotInvoiced
  const subject = { id: invoice?.id ?? '', orderId: order.id, configType: InvoiceConfigType.Goods }
  const openDetail = () => toDetailOf(subject)
  const buttons = getCentreButtons(row, tab).map(({ label, mode }) => ({
    label,
    onPress: mode
      ? () => toInvoiceForm({ ...subject, type: mode, merchantId: order.merchantId })
      : openDetail,
  }))
  return (
    <Card onPress={leadsToDetail(row, tab) ? openDetail : undefined}>
      <CardHead
        subsiteName={order.subsiteName}
        status={getInvoiceStatusName(status)}
        highlighted={status === InvoiceStatus.NotInvoiced}
      />
      {!!order.items?.length && (
        <GoodsStrip items={order.items}>
          <Pieces quantity={order.items.reduce((pieces, { quantity }) => pieces + (quantity ?? 0), 0)} />
        </GoodsStrip>
      )}
      <View style={look.summary}>
        <View style={look.texts}>
          {invoice ? (
            <>
              <Text style={look.text}>
                电子普通发票一{getContentLabel(invoice.contentType)}一
                {getTitleTypeLabel(invoice.buyer?.invoiceTitleType)}
              </Text>
              <Text numberOfLines={1} style={look.text}>
                抬头名称 {invoice.buyer?.name}
              </Text>
            </>
          ) : (
            !order.canApplyInvoice && <Text style={look.text}>该订单暂不支持开具发票</Text>
          )}
        </View>
        <OrderPrice amount={order.invoiceAmount} />
      </View>
      <CardButtons buttons={buttons} />
    </Card>
  )
}

const useLook = createLook({
  summary: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 6 },
  text: { fontSize: 22, color: '#777' },
})
