import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { getColorByTheme, getImageUrlByGlobal } from '@/store/theme'

import { describeAmount, type PaidOrder } from './paidOrder'

function Row({ label, value }: { label: string; value: string }) {
  const look = useLook()
  return (
    <View style={look.row}>
      <Text style={look.label}>{label}</Text>
      <Text numberOfLines={1} selectable style={look.value}>
        {value}
      </Text>
    </View>
  )
}

export function ResultCard({
  paid,
  isPaid,
  children,
}: {
  paid: PaidOrder
  isPaid: boolean
  children: ReactNode
}) {
  const look = useLook()
  return (
    <View style={look.card}>
      <View style={[look.mark, isPaid && [look.paidMark, { backgroundColor: getColorByTheme('primary') }]]}>
        <Image
          source={getImageUrlByGlobal(isPaid ? 'theme/check_circle_big.png' : 'fail.png')}
          contentFit="contain"
          style={look.icon}
        />
      </View>
      <Text role="heading" style={look.title}>
        {isPaid ? '订单支付成功' : '订单支付失败'}
      </Text>
      <Row label="支付金额" value={describeAmount(paid)} />
      <Row label="订单编号" value={paid.orderNumber} />
      {children}
    </View>
  )
}

const useLook = createLook(
  {
    card: {
      margin: 24,
      marginTop: 48,
      padding: 32,
      paddingTop: 56,
      paddingBottom: 40,
      borderRadius: 24,
      backgroundColor: '#fff',
    },
    mark: { alignSelf: 'center', width: 128, height: 128, borderRadius: 64, overflow: 'hidden' },
    paidMark: { padding: 24 },
    icon: { flex: 1 },
    title: {
      marginTop: 24,
      marginBottom: 36,
      fontSize: 38,
      fontWeight: '600',
      color: '#111',
      textAlign: 'center',
    },
    row: { flexDirection: 'row', gap: 24, paddingVertical: 10 },
    label: { fontSize: 28, color: '#888' },
    value: { flex: 1, fontSize: 28, color: '#111', textAlign: 'right' },
  },
  { card: { marginTop: 0, backgroundColor: 'transparent' } },
)
