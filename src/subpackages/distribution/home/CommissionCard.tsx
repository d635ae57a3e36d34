import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'

import { RightArrow } from '../components/RightArrow'
import type { Commission } from './useCommission'

const figures = [
  { title: '累计收益', field: 'totalCumulativeAmount' },
  { title: '待结算金额', field: 'waitingSettlementAmount' },
  { title: '已提现', field: 'totalWithdrawalAmount' },
] as const

interface Props {
  commission: Commission
  onToWithdraw: () => void
  onToRecords: () => void
}

export function CommissionCard({ commission, onToWithdraw, onToRecords }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <View style={look.card}>
      <View style={look.head}>
        <View style={look.balance}>
          <Text style={look.caption}>可提现(元)</Text>
          <Price amount={commission.balance} sign="" style={look.fraction} yuanStyle={look.integer} />
        </View>
        <ThemeButton style={look.button} onPress={onToWithdraw}>
          去提现
        </ThemeButton>
      </View>
      <View style={look.figures}>
        {figures.map(({ title, field }, index) => (
          <View key={field} style={[look.figure, index > 0 && look.divided]}>
            <Text style={look.caption}>{title}</Text>
            <Text style={look.value}>{commission[field] ?? '-'}</Text>
          </View>
        ))}
      </View>
      <Pressable role="link" onPress={onToRecords}>
        <LinearGradient
          colors={[hexToRgba(color, 0.12), hexToRgba(color, 0.02)]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={look.strip}
        >
          <Text style={look.stripText}>收支记录</Text>
          <RightArrow />
        </LinearGradient>
      </Pressable>
    </View>
  )
}

const useLook = createLook(
  {
    card: { borderRadius: 24, backgroundColor: '#fff', overflow: 'hidden' },
    head: { flexDirection: 'row', alignItems: 'center', padding: 32 },
    balance: { flex: 1, gap: 8 },
    caption: { fontSize: 24, color: '#888' },
    integer: { fontSize: 68 },
    fraction: { fontSize: 40, fontWeight: 700, color: '#111' },
    button: { minHeight: 68, paddingHorizontal: 40 },
    figures: { flexDirection: 'row', marginBottom: 32 },
    figure: { flex: 1, alignItems: 'center', gap: 8 },
    divided: { borderLeftWidth: 1, borderColor: '#e3e3e3' },
    value: { fontSize: 32, fontWeight: 600, color: '#111' },
    strip: { flexDirection: 'row', alignItems: 'center', minHeight: 84, paddingHorizontal: 32 },
    stripText: { flex: 1, fontSize: 26, color: '#333' },
  },
  { card: { borderRadius: 8, borderWidth: 1, borderColor: '#000' } },
)
