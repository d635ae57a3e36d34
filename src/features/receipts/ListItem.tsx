import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { InvoiceStatus } from '@/common/enums/invoice'
import { useAction } from '@/components/hooks/useAction'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { Fact } from '@/components/texts/Fact'
import { configuredPage } from '@/links/webPage'
import { appRouter } from '@/platform/navigation/appRouter'
import type { PosReceiptRecord } from '@/services/receipts/posReceipt'
import { isTebrinOrVexa } from '@/store/tenant'
import { getImageUrlByGlobal } from '@/store/theme'

import { MallLine } from './MallLine'
import {
  applyForReceiptInvoice,
  commentUrlOf,
  goElectronicBillDetail,
  goReceiptInvoice,
} from './receiptPages'
import { yuanText } from './yuanText'

interface Props {
  detail: PosReceiptRecord
  /** A row with a style of its host's keeps its tag plain. */
  style?: StyleProp<ViewStyle>
  /** Loads this one receipt anew. */
  refreshItem: (posReceiptNo: string | null) => unknown
}

const invoiceTags: Partial<Record<InvoiceStatus, string>> = {
  [InvoiceStatus.NotInvoiced]: '未开票',
  [InvoiceStatus.Invoicing]: '开票中',
  [InvoiceStatus.InvoicingFailed]: '开票失败',
  [InvoiceStatus.Invoiced]: '已开票',
}

/** A till receipt in a list, with the ways to its bill, its invoice and its comment. */
export function ListItem({ detail, style, refreshItem }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const { id, subsiteVo, products, posReceiptNo, orderAmount, createTime, invoice } = detail
  const status = invoice?.invoiceStatus
  const color = status === InvoiceStatus.NotInvoiced && !style ? primary : '#333'
  return (
    <View role="article" style={[look.card, style]}>
      <MallLine name={subsiteVo?.name}>
        <Text style={[look.text, { color }]}>{status && invoiceTags[status]}</Text>
      </MallLine>
      <Pressable role="link" style={look.facts} onPress={() => goElectronicBillDetail(id)}>
        {products?.[0] && (
          <Fact label="商品信息">{`${products[0].productName ?? ''} 等${products.length}款商品`}</Fact>
        )}
        <Fact label="小票编号">{posReceiptNo}</Fact>
        <Fact
          label="消费金额"
          control={
            <Image
              source={getImageUrlByGlobal('arrow-right@2x.png')}
              accessibilityLabel=""
              style={look.arrow}
            />
          }
        >
          {yuanText(orderAmount)}
        </Fact>
        <Fact label="订单时间">{createTime}</Fact>
      </Pressable>
      <View style={look.buttons}>
        <InvoiceButton detail={detail} refreshItem={refreshItem} />
        <CommentButton detail={detail} />
      </View>
    </View>
  )
}

function InvoiceButton({ detail, refreshItem }: Omit<Props, 'style'>) {
  const look = useLook()
  const apply = useAction(async () => {
    // A refusal may mean that the row is out of date.
    const openForm = await applyForReceiptInvoice(detail.id)
    if (!openForm) void refreshItem(detail.posReceiptNo)
    return openForm
  })
  const { id, enable } = detail.invoice ?? {}
  if (!id && !enable) return null
  return (
    <ThemeButton
      type="default"
      style={[look.button, look.plain]}
      onPress={id ? () => goReceiptInvoice(detail) : apply.run}
    >
      {id ? '查看发票' : '申请发票'}
    </ThemeButton>
  )
}

function CommentButton({ detail }: Pick<Props, 'detail'>) {
  const look = useLook()
  const open = () => appRouter.navigateTo(configuredPage(commentUrlOf(detail)))
  if (detail.commentFlag) {
    const isClosed = isTebrinOrVexa()
    return (
      <ThemeButton
        type="default"
        disabled={isClosed}
        style={[look.button, look.plain, isClosed && look.closed]}
        onPress={open}
      >
        {isClosed ? '已评价' : '查看评论'}
      </ThemeButton>
    )
  }
  if (!detail.showCommentEntrance) return null
  return (
    <ThemeButton
      type={isTebrinOrVexa() ? 'primary' : 'default'}
      style={[look.button, look.borderless]}
      onPress={open}
    >
      评价
    </ThemeButton>
  )
}

const useLook = createLook(
  {
    card: {
      marginTop: 20,
      marginHorizontal: 24,
      paddingHorizontal: 24,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    facts: { gap: 14, paddingVertical: 24 },
    text: { fontSize: 26, color: '#000' },
    arrow: { width: 28, height: 28 },
    buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 20 },
    button: {
      minWidth: 130,
      minHeight: 54,
      marginBottom: 24,
      paddingHorizontal: 12,
      borderRadius: 27,
      fontSize: 24,
    },
    plain: { borderWidth: 1, borderColor: '#E3E3E3', backgroundColor: 'transparent', color: '#333' },
    closed: { opacity: 1, color: '#BABABA' },
    borderless: { borderWidth: 0 },
  },
  { card: { borderRadius: 0 } },
)
