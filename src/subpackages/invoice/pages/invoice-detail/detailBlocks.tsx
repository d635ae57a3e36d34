import type { ReactNode } from 'react'
import { Pressable, Text, View } from 'react-native'

import { InvoiceStatus, InvoiceTitleType, InvoiceType } from '@/common/enums/invoice'
import { OrderStatus, OrderStatusText } from '@/common/enums/order'
import { dateFormat } from '@/common/pure/dates'
import { formatPrice } from '@/common/pure/prices'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { toPreview } from '@/features/invoices/invoicePages'
import { OrderPicture } from '@/features/orders/OrderPicture'
import type { InvoicedOrder } from '@/services/invoices/invoice'
import type { MemberInvoice } from '@/services/invoices/memberInvoice'
import type { PosReceiptRecord } from '@/services/receipts/posReceipt'
import { getImageUrlByGlobal } from '@/store/theme'

import { CardHead } from '../../cards/Card'
import { Pieces } from '../../cards/GoodsStrip'
import { InvoiceFact } from '../../cards/InvoiceFact'
import { getContentLabel, getTitleTypeLabel, summarizeProducts } from '../../invoiceLabels'
import { getPictures } from './detailRules'

const formatTime = (time?: string | null) => dateFormat('YYYY-mm-dd HH:MM:SS', time)

export function DetailBlock({ title, children }: { title?: string; children: ReactNode }) {
  const look = useLook()
  return (
    <View style={look.block}>
      {!!title && <Text style={look.title}>{title}</Text>}
      {children}
    </View>
  )
}

interface InvoiceProps {
  invoice: MemberInvoice
  receipt?: PosReceiptRecord
  isParking: boolean
}

export function InvoiceBlock({ invoice, receipt, isParking }: InvoiceProps) {
  const look = useLook()
  const { buyer } = invoice
  return (
    <DetailBlock>
      {invoice.status === InvoiceStatus.Changing && (
        <View style={look.notice}>
          <Text style={look.note}>{formatTime(invoice.applyTime)}</Text>
          <Text style={look.noticeText}>
            尊敬的用户您好，您提交的发票换开申请已受理，待通过系统审核后，48步时内完成换开，若未通过系统审核，请联系客服咨询，谢谢。
          </Text>
        </View>
      )}
      <InvoiceFact
        label="发票类型"
        value={invoice.invoiceType === InvoiceType.Normal ? '电子普通发票' : '增值税专用发票'}
      />
      {!isParking && <InvoiceFact label="发票内容" value={getContentLabel(invoice.content)} />}
      <InvoiceFact label="抬头类型" value={getTitleTypeLabel(buyer?.type)} />
      <InvoiceFact label="发票抬头" value={buyer?.name || ' '} />
      {buyer?.type === InvoiceTitleType.Company && (
        <>
          <InvoiceFact label="公司税号" value={buyer.taxNo} />
          <InvoiceFact label="注册地址" value={buyer.address} />
          <InvoiceFact label="注册电话" value={buyer.phone} />
          <InvoiceFact label="开户银行" value={buyer.bank} />
          <InvoiceFact label="银行账号" value={buyer.bankAccount} />
        </>
      )}
      <InvoiceFact label="开票金额" value={formatPrice(invoice.totalAmount ?? 0)} />
      <InvoiceFact label="开票时间" value={formatTime(invoice.invoiceTime)} />
      <InvoiceFact label="申请时间" value={formatTime(invoice.applyTime)} />
      <PreviewBlock urls={getPictures(invoice)} />
      <InvoiceFact label="商品信息" value={summarizeProducts(receipt?.products)} lines={1} />
      <InvoiceFact label="小票编号" value={receipt?.posReceiptNo} />
      <InvoiceFact label="订单时间" value={receipt?.createTime} />
    </DetailBlock>
  )
}

function PreviewBlock({ urls }: { urls: string[] }) {
  const look = useLook()
  if (!urls[0]) return null
  return (
    <Pressable role="link" style={look.row} onPress={() => toPreview(urls)}>
      <View style={look.thumbnail}>
        <ImagePlus src={urls[0]} resizeMode="cover" style={look.picture} />
        <Text style={look.count}>{urls.length}张</Text>
      </View>
      <Text style={look.note}>点击预览</Text>
    </Pressable>
  )
}

export function OrderBlock({ order }: { order: InvoicedOrder }) {
  const look = useLook()
  return (
    <DetailBlock>
      <CardHead subsiteName={order.subsiteName} />
      {order.items?.map(({ productPictureUrl, productName, styleName, quantity }, index) => (
        <View key={index} style={look.row}>
          <OrderPicture src={productPictureUrl} />
          <Text numberOfLines={3} style={look.product}>
            {productName} {styleName}
          </Text>
          <Pieces quantity={quantity} />
        </View>
      ))}
      <InvoiceFact
        label="订单状态"
        value={order.orderStatus ? OrderStatusText[OrderStatus[order.orderStatus]] : undefined}
      />
      <InvoiceFact label="订单编号" value={order.orderNumber} />
      <InvoiceFact label="下单时间" value={formatTime(order.orderCreateTime)} />
    </DetailBlock>
  )
}

interface LinkProps {
  title: string
  /** Before the arrow. */
  value?: string
  /** Under the row. */
  note?: string
  onPress: () => void
}

export function LinkBlock({ title, value, note, onPress }: LinkProps) {
  const look = useLook()
  return (
    <Pressable role="link" style={[look.block, look.link]} onPress={onPress}>
      <View style={[look.row, look.link]}>
        <Text style={[look.title, look.fill]}>{title}</Text>
        <Text style={look.note}>{value}</Text>
        <ImagePlus src={getImageUrlByGlobal('icon-arrow-right.png')} style={look.arrow} />
      </View>
      {!!note && <Text style={look.note}>{note}</Text>}
    </Pressable>
  )
}

const useLook = createLook(
  {
    block: { gap: 20, marginBottom: 16, padding: 32, backgroundColor: '#fff' },
    link: { gap: 8 },
    title: { fontSize: 28, fontWeight: 600, color: '#000' },
    fill: { flex: 1 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
    note: { fontSize: 24, color: '#999' },
    arrow: { width: 28, height: 28 },
    notice: { gap: 8, padding: 24, borderRadius: 12, backgroundColor: '#f6f6f6' },
    noticeText: { fontSize: 24, lineHeight: 38, color: '#333' },
    thumbnail: { overflow: 'hidden', borderWidth: 1, borderColor: '#e3e3e3', borderRadius: 8 },
    picture: { width: 240, height: 152 },
    count: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      paddingHorizontal: 12,
      paddingVertical: 2,
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
      fontSize: 20,
      color: '#fff',
    },
    product: { flex: 1, fontSize: 28, color: '#000' },
  },
  { block: { marginBottom: 0, borderTopWidth: 1, borderColor: '#000', backgroundColor: 'transparent' } },
)
