import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

import { CONFIRM_KEY, MyCheckoutKeyboard, MyCheckoutKeyboardType } from '../MyCheckoutKeyboard'
import { type AmountEntry, pressKey, toTwoDecimals } from './amountEntry'

interface Props {
  name: string
  limit: number
  chosenAmount: number
  onConfirm: (amount: number) => void
}

/** Where the member types how much the card pays. */
export function AmountPad({ name, limit, chosenAmount, onConfirm }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const [entry, setEntry] = useState<AmountEntry>({ text: '', cursor: 0, amount: chosenAmount })
  const [hasFocus, setFocus] = useState(true)

  function putCursor(cursor: number) {
    setFocus(true)
    setEntry((typed) => ({ ...typed, cursor }))
  }

  function onValueCardPress(key: string) {
    if (key === CONFIRM_KEY) onConfirm(entry.amount)
    else setEntry((typed) => pressKey(typed, key, limit))
  }

  const cursorAt = (place: number) =>
    hasFocus && entry.cursor === place && <View style={[look.cursor, { backgroundColor: primary }]} />

  return (
    <>
      <Pressable accessible={false} tabIndex={-1} style={look.content} onPress={() => setFocus(false)}>
        <Text style={look.limit}>{`可使用${name}余额￥${toTwoDecimals(limit)}`}</Text>
        <Pressable
          role="button"
          aria-label={`使用金额 ${entry.text}`}
          style={look.box}
          onPress={() => putCursor(entry.text.length)}
        >
          <Text style={look.sign}>￥</Text>
          {cursorAt(0)}
          {[...entry.text].map((character, index) => (
            <View key={index} style={look.character}>
              <Text style={look.digit}>{character}</Text>
              {cursorAt(index + 1)}
              <View aria-hidden style={look.halves}>
                <Pressable tabIndex={-1} style={look.half} onPress={() => putCursor(index)} />
                <Pressable tabIndex={-1} style={look.half} onPress={() => putCursor(index + 1)} />
              </View>
            </View>
          ))}
        </Pressable>
      </Pressable>
      <MyCheckoutKeyboard type={MyCheckoutKeyboardType.Digit} onPress={onValueCardPress} />
    </>
  )
}

const useLook = createLook({
  content: { paddingHorizontal: 32, paddingTop: 16, paddingBottom: 48, cursor: 'auto' },
  limit: { fontSize: 26, color: '#666' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 132,
    overflow: 'hidden',
    borderBottomWidth: 1,
    borderColor: '#e3e3e3',
  },
  sign: { marginRight: 8, fontSize: 44, fontWeight: '600', color: '#111' },
  character: { flexDirection: 'row', alignItems: 'center' },
  digit: { fontSize: 68, fontWeight: '600', color: '#111' },
  cursor: { width: 4, height: 64, marginHorizontal: -2, borderRadius: 2 },
  halves: { position: 'absolute', width: '100%', height: '100%', flexDirection: 'row' },
  half: { flex: 1 },
})
