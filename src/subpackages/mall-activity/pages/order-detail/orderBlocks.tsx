import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { MyTicketPurchaseOrderStatusText } from '@/common/enums/mallActivity'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Fact } from '@/components/texts/Fact'
import { listStatusTips } from '@/features/activities/orders/ticketOrderRules'
import { listPricePieces } from '@/features/activities/ticketPrices'
import { CopyButton } from '@/features/orders/CopyButton'
import type { TicketPurchaseRecord } from '@/services/activities/ticketPurchaseRecords'

interface Props {
  record: TicketPurchaseRecord
}

export function StatusBanner({ record }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  return (
    <View style={[look.banner, !isSimple && { backgroundColor: primary }]}>
      <Text role="heading" style={look.status}>
        {MyTicketPurchaseOrderStatusText[record.status ?? ''] ?? NONE}
      </Text>
      {listStatusTips(record).map((tip, index) => (
        <Text key={index} style={look.tip}>
          {tip}
        </Text>
      ))}
    </View>
  )
}

/** Stands where an order does not have something yet, such as its time of payment. */
const NONE = '-'

export function Participant({ record: { joinMemberInfo, ticketInfo, mallActivityInfo } }: Props) {
  return (
    <Block title="参与人信息">
      <Fact isBill label="姓名">
        {joinMemberInfo?.name}
      </Fact>
      <Fact isBill label="手机号">
        {joinMemberInfo?.mobile}
      </Fact>
      <Fact isBill label="参与时间">
        {ticketInfo?.joinDateTime || NONE}
      </Fact>
      <Fact isBill label="购买票档">
        {ticketInfo?.name}
      </Fact>
      <Fact isBill label="活动地点">
        {mallActivityInfo?.address || NONE}
      </Fact>
    </Block>
  )
}

export function OrderFacts({ record: { orderInfo, changedTicket } }: Props) {
  const { orderNo } = orderInfo
  return (
    <Block title="订单详情" tag={changedTicket ? '已改签' : undefined}>
      <Fact isBill label="支付金额">
        {listPricePieces(orderInfo.totalSalesAmount, orderInfo.totalPointAmount, [0]).join('')}
      </Fact>
      <Fact isBill label="购买数量">
        {orderInfo.totalQuantity ?? NONE}
      </Fact>
      <Fact isBill label="支付时间">
        {orderInfo.paidTime || NONE}
      </Fact>
      <Fact isBill label="订单编号" control={!!orderNo && <CopyButton text={orderNo} />}>
        {orderNo || NONE}
      </Fact>
    </Block>
  )
}

export function Block({ title, tag, children }: { title?: string; tag?: string; children: ReactNode }) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  return (
    <View style={look.block}>
      {!!title && (
        <View style={look.row}>
          <Text role="heading" style={look.title}>
            {title}
          </Text>
          {!!tag && (
            <Text style={[look.tag, isSimple && { color: primary, borderColor: primary }]}>{tag}</Text>
          )}
        </View>
      )}
      {children}
    </View>
  )
}

const useLook = createLook(
  {
    banner: { rowGap: 12, paddingHorizontal: 48, paddingVertical: 44 },
    status: { fontSize: 40, fontWeight: 500, color: '#fff' },
    tip: { fontSize: 26, color: '#fff' },
    block: {
      rowGap: 24,
      marginTop: 20,
      marginHorizontal: 24,
      padding: 24,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    row: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
    title: { fontSize: 30, fontWeight: 500, color: '#000' },
    tag: {
      paddingHorizontal: 8,
      borderWidth: 1,
      borderRadius: 6,
      borderColor: '#f08519',
      fontSize: 22,
      color: '#f08519',
    },
  },
  {
    banner: { paddingHorizontal: 32 },
    status: { color: '#000' },
    tip: { color: '#000' },
    block: {
      marginTop: 0,
      marginHorizontal: 0,
      padding: 32,
      borderRadius: 0,
      borderTopWidth: 1,
      borderColor: '#000',
      backgroundColor: 'transparent',
    },
  },
)
