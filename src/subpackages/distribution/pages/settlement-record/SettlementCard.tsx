import { Text, View } from 'react-native'

import { SettlementNavBarEnum } from '@/common/enums/distribution'
import { dateFormat } from '@/common/pure/dates'
import { formatPrice } from '@/common/pure/prices'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Avatar } from '@/components/pictures/Avatar'
import { Cover } from '@/components/pictures/Cover'
import { Price } from '@/components/texts/Price'
import type { DistributionSettlementRecord } from '@/services/distribution/distribution'

import type { SettlementTab } from './settlementTabs'

interface Props {
  record: DistributionSettlementRecord
  tab: SettlementTab
  onWithdraw: () => void
}

export function SettlementCard({ record, tab, onWithdraw }: Props) {
  const look = useLook()
  const { primary: color, isSimple } = useThemeTones()
  const isSettled = tab.status === SettlementNavBarEnum.Settled
  const isCancelled = tab.status === SettlementNavBarEnum.Canceled
  const commission = record.commissionAmount ?? 0

  return (
    <View role="listitem" style={look.card}>
      <View style={look.goods}>
        <View style={look.frame}>
          <Cover src={record.productPic} style={look.fill} />
          <Text style={[look.state, { backgroundColor: color }, isCancelled && look.faded]}>{tab.title}</Text>
        </View>
        <View style={look.fill}>
          <Text numberOfLines={2} style={look.name}>
            {record.productName}
          </Text>
          <Text style={look.note}>订单编号 {record.orderNo}</Text>
          <Text style={look.note}>下单时间 {dateFormat('YYYY.mm.dd HH:MM:SS', record.orderCreateTime)}</Text>
        </View>
      </View>
      <View style={look.buyer}>
        <Avatar src={record.memberAvatarUrl ?? undefined} size={22} />
        <Text style={[look.text, look.fill]}>{record.memberMobile}</Text>
        <Text style={look.text}>
          实付金额 <Price amount={record.paymentAmount ?? 0} />
        </Text>
      </View>
      <View style={look.commission}>
        <View style={look.fill}>
          <Text style={look.text}>
            预估佣金 <Price amount={commission} style={[look.amount, { color }]} yuanStyle={look.integer} />
          </Text>
          {isSettled && !record.withdrawalStatus && (
            <Text style={[look.note, isSimple && { color }]}>未到提现时间</Text>
          )}
        </View>
        {isSettled && (
          <ThemeButton
            aria-label={`提现 ${formatPrice(commission)} 元`}
            disabled={!record.withdrawalStatus}
            style={look.button}
            onPress={onWithdraw}
          >
            提现
          </ThemeButton>
        )}
      </View>
    </View>
  )
}

const useLook = createLook(
  {
    card: {
      marginTop: 24,
      marginHorizontal: 24,
      paddingHorizontal: 24,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    fill: { flex: 1 },
    goods: { flexDirection: 'row', gap: 20, paddingTop: 24 },
    frame: { width: 168, height: 168, borderRadius: 12, backgroundColor: '#f4f4f4', overflow: 'hidden' },
    state: {
      position: 'absolute',
      top: 0,
      left: 0,
      paddingVertical: 4,
      paddingHorizontal: 12,
      borderBottomRightRadius: 12,
      fontSize: 20,
      color: '#fff',
    },
    faded: { opacity: 0.5 },
    name: { flexGrow: 1, fontSize: 28, lineHeight: 40, color: '#111' },
    note: { marginTop: 6, fontSize: 24, color: '#999' },
    buyer: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 20 },
    text: { fontSize: 26, color: '#333' },
    commission: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: 20,
      borderTopWidth: 1,
      borderColor: '#edeeee',
    },
    amount: { fontWeight: 600 },
    integer: { fontSize: 40 },
    button: { minHeight: 60, paddingHorizontal: 44 },
  },
  { card: { borderWidth: 1, borderColor: '#000', borderRadius: 8 }, commission: { borderColor: '#000' } },
)
