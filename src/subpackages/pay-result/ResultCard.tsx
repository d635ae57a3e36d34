import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { Fact } from '@/components/texts/Fact'
import { getImageUrlByGlobal } from '@/store/theme'

import { type PaymentState, paymentStates } from './paidOrder'

interface Props {
  state: PaymentState
  amount?: string
  orderNumber: string
  children: ReactNode
}

export function ResultCard({ state, amount, orderNumber, children }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const isPaid = state === 'paid'
  const { title, icon } = paymentStates[state]
  return (
    <View style={look.card}>
      <View style={[look.mark, isPaid && { backgroundColor: primary }]}>
        <Image source={getImageUrlByGlobal(icon)} contentFit="contain" style={look.icon} />
      </View>
      <Text role="heading" style={look.title}>
        {title}
      </Text>
      <View style={look.facts}>
        <Fact isBill label="支付金额" lines={1}>
          {amount}
        </Fact>
        <Fact isBill label="订单编号" lines={1}>
          {orderNumber}
        </Fact>
      </View>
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
    icon: { flex: 1 },
    title: {
      marginTop: 24,
      marginBottom: 36,
      fontSize: 38,
      fontWeight: '600',
      color: '#111',
      textAlign: 'center',
    },
    facts: { gap: 20 },
  },
  { card: { marginTop: 0, backgroundColor: 'transparent' } },
)
