import type { ReactNode } from 'react'
import { Pressable, Text, View } from 'react-native'

import { InvoiceStatus, InvoiceTitleType, InvoiceType } from '@/common/enums/invoice'
import { OrderStatus, OrderStatusText } from '@/common/enums/order'
import { dateFormat } from '@/common/pure/dates'
import { formatPrice } from '@/common/pure/prices'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Fact } from '@/components/texts/Fact'
import { toPreview } from '@/features/invoices/invoicePages'
import { OrderPicture } from '@/features/orders/OrderPicture'
import type { InvoicedOrder } from '@/services/invoices/invoice'
import type { MemberInvoice } from '@/services/invoices/memberInvoice'
import type { PosReceiptRecord } from '@/services/receipts/posReceipt'
import { getImageUrlByGlobal } from '@/store/theme'

import { CardHead } from '../../cards/Card'
import { Pieces } from '../../cards/GoodsStrip'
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
            尊敬的用户您好，您提交的发票换开申请已受理，待通过系统审核后，48小时内完成换开，若未通过系统审核，请联系客服咨询，谢谢。
          </Text>
        </View>
      )}
      <Fact label="发票类型">
        {invoice.invoiceType === InvoiceType.Normal ? '电子普通发票' : '增值税专用发票'}
      </Fact>
      {!isParking && <Fact label="发票内容">{getContentLabel(invoice.content)}</Fact>}
      <Fact label="抬头类型">{getTitleTypeLabel(buyer?.type)}</Fact>
      <Fact label="发票抬头">{buyer?.name}</Fact>
      {buyer?.type === InvoiceTitleType.Company && (
        <>
          <Fact label="公司税号">{buyer.taxNo}</Fact>
          <Fact label="注册地址">{buyer.address}</Fact>
          <Fact label="注册电话">{buyer.phone}</Fact>
          <Fact label="开户银行">{buyer.bank}</Fact>
          <Fact label="银行账号">{buyer.bankAccount}</Fact>
        </>
      )}
      <Fact label="开票金额">{invoice.totalAmount != null && formatPrice(invoice.totalAmount)}</Fact>
      <Fact label="开票时间">{formatTime(invoice.invoiceTime)}</Fact>
      <Fact label="申请时间">{formatTime(invoice.applyTime)}</Fact>
      <PreviewBlock urls={getPictures(invoice)} />
      <Fact label="商品信息" lines={1}>
        {summarizeProducts(receipt?.products)}
      </Fact>
      <Fact label="小票编号">{receipt?.posReceiptNo}</Fact>
      <Fact label="订单时间">{receipt?.createTime}</Fact>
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
      {drawRows(order.items, ({ productPictureUrl, productName, styleName, quantity }, index) => (
        <View key={index} style={look.row}>
          <OrderPicture src={productPictureUrl} />
          <Text numberOfLines={3} style={look.product}>
            {productName} {styleName}
          </Text>
          <Pieces quantity={quantity} />
        </View>
      ))}
      <Fact label="订单状态">
        {order.orderStatus ? OrderStatusText[OrderStatus[order.orderStatus]] : undefined}
      </Fact>
      <Fact label="订单编号">{order.orderNumber}</Fact>
      <Fact label="下单时间">{formatTime(order.orderCreateTime)}</Fact>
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
        <ImagePlus src={getImageUrlByGlobal('icon-arrow-right.png')} mode="aspectFit" style={look.arrow} />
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
