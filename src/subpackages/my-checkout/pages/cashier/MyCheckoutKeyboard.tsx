import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

export enum MyCheckoutKeyboardType {
  /** For an amount: with a decimal point, and a key that confirms. */
  Digit = 'digit',
  /** For a password. */
  Number = 'number',
}

export const DELETE_KEY = '删除'
export const CONFIRM_KEY = '确定'

const digitRows = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
]

interface Props {
  type: MyCheckoutKeyboardType
  /** Told the label of the key. */
  onPress: (key: string) => void
}

/** The cashier's own keypad: the phone's keyboard never sees a password or an amount. */
export function MyCheckoutKeyboard({ type, onPress }: Props) {
  const look = useLook()
  const isDigit = type === MyCheckoutKeyboardType.Digit
  const rows = [...digitRows, isDigit ? ['0', '.'] : ['', '0', DELETE_KEY]]

  function drawKey(key: string) {
    const size = isDigit ? [look.narrow, key === '0' && look.double] : look.wide
    if (!key) return <View key="blank" style={size} />
    const isConfirm = key === CONFIRM_KEY
    const hasFace = isDigit || key !== DELETE_KEY
    return (
      <Pressable
        key={key}
        role="button"
        aria-label={key}
        style={({ pressed }) => [
          look.key,
          size,
          hasFace && look.face,
          isConfirm && look.confirm,
          pressed && look.pressed,
        ]}
        onPress={() => onPress(key)}
      >
        {key === DELETE_KEY ? (
          <Image source={getImageUrlByGlobal('icon-delete.png')} style={look.icon} />
        ) : (
          <Text style={[look.label, isConfirm && look.confirmLabel]}>{key}</Text>
        )}
      </Pressable>
    )
  }

  return (
    <View style={look.panel}>
      <View style={look.rows}>
        {rows.map((row) => (
          <View key={row.join()} style={look.row}>
            {row.map(drawKey)}
          </View>
        ))}
      </View>
      {isDigit && <View style={look.column}>{[DELETE_KEY, CONFIRM_KEY].map(drawKey)}</View>}
    </View>
  )
}

const useLook = createLook({
  panel: { flexDirection: 'row', gap: 16, padding: 16, backgroundColor: '#f7f7f7' },
  rows: { flex: 1, gap: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { gap: 16 },
  key: { height: 96, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  face: { backgroundColor: '#fff' },
  wide: { width: 228 },
  narrow: { width: 168 },
  double: { width: 352 },
  confirm: { height: 320, backgroundColor: '#007046' },
  pressed: { opacity: 0.6 },
  label: { fontSize: 44, fontWeight: '500', color: '#000', userSelect: 'none' },
  confirmLabel: { fontSize: 32, color: '#fff' },
  icon: { width: 48, height: 48 },
})
