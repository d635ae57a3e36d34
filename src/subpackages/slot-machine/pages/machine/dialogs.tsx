import { LinearGradient } from 'expo-linear-gradient'
import { type ReactNode, useState } from 'react'
import { ScrollView, Text, TextInput, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { Button } from '@/components/inputs/Button'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { SlotMachineResult } from '@/services/games/slotMachine'
import { globalImage } from '@/store/globalImage'

/** Only a whole number of the draws that are left. */
const isDrawCount = (text: string, availableTimes: number) =>
  /^\d+$/.test(text) && Number(text) > 0 && Number(text) <= availableTimes

interface CardProps {
  disabled?: boolean
  onConfirm: () => void
  children: ReactNode
}

function Card({ disabled, onConfirm, children }: CardProps) {
  const look = useLook()
  return (
    <LinearGradient colors={['#efeaff', '#fafafa']} style={look.card}>
      {children}
      <Button type="primary" disabled={disabled} style={look.button} onClick={onConfirm}>
        确定
      </Button>
    </LinearGradient>
  )
}

export function LotteryNumber(props: { availableTimes: number; onConfirm: (count: number) => void }) {
  const { availableTimes, onConfirm } = props
  const look = useLook()
  const { primary } = useThemeTones()
  const [text, setText] = useState(String(availableTimes))
  return (
    <Card disabled={!isDrawCount(text, availableTimes)} onConfirm={() => onConfirm(Number(text))}>
      <Text role="heading" style={look.title}>
        多次抽奖
      </Text>
      <View style={look.times}>
        <Text style={look.text}>本次抽奖次数：</Text>
        <TextInput
          aria-label="本次抽奖次数"
          inputMode="numeric"
          maxLength={2}
          selectTextOnFocus
          style={[look.input, { color: primary }]}
          value={text}
          onChangeText={setText}
        />
      </View>
    </Card>
  )
}

export function WonRewards({ rewards, onConfirm }: { rewards: SlotMachineResult[]; onConfirm: () => void }) {
  const look = useLook()
  return (
    <Card onConfirm={onConfirm}>
      <ImagePlus src={globalImage.rewardImage!} mode="aspectFit" alt="恭喜中奖" style={look.gift} />
      <ScrollView role="list" style={look.rewards}>
        {drawRows(rewards, ({ name, quantity }, place) => (
          <View key={place} role="listitem" style={look.reward}>
            <Text numberOfLines={2} style={[look.text, look.name]}>
              {name}
            </Text>
            <Text style={look.quantity}>{`x${quantity ?? 1}`}</Text>
          </View>
        ))}
      </ScrollView>
    </Card>
  )
}

const useLook = createLook({
  card: { width: 590, padding: 48, borderRadius: 32 },
  title: { fontSize: 36, fontWeight: 700, textAlign: 'center', color: '#222' },
  times: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 48 },
  text: { fontSize: 30, color: '#333' },
  input: {
    width: 130,
    height: 76,
    padding: 0,
    borderRadius: 12,
    fontSize: 36,
    fontWeight: 700,
    textAlign: 'center',
    backgroundColor: '#fff',
  },
  gift: { alignSelf: 'center', width: 240, height: 200, marginBottom: 16 },
  rewards: { maxHeight: 420 },
  reward: { flexDirection: 'row', alignItems: 'center', gap: 24, paddingVertical: 16 },
  name: { flex: 1 },
  quantity: { fontSize: 30, color: '#888' },
  button: { marginTop: 48 },
})
