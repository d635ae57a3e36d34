import type { ReactNode } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import { DELETE_KEY } from './plateCells'
import { regions } from './provinces'

const provinceRows = [0, 9, 18, 27].map((first) => regions.slice(first, first + 9))
const characterRows = ['1234567890', 'QWERTYUIOP', 'ASDFGHJKL', 'ZXCVBNM'].map((row) => [...row])

interface Props {
  /** The first cell takes a province, the others letters and digits. */
  cursor: number
  onPress: (key: string) => void
  onDone: () => void
}

export function PlateCodeKeyboard({ cursor, onPress, onDone }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const { insets } = useWindow()
  const rows = cursor === 0 ? provinceRows : characterRows
  const isLast = (index: number) => index === rows.length - 1
  return (
    <View style={[look.keyboard, { paddingBottom: Number(look.keyboard.paddingTop) + insets.bottom }]}>
      {rows.map((keys, index) => (
        <View key={index} style={look.row}>
          {isLast(index) && (
            <Key label="完成" isWide onPress={onDone}>
              <Text style={[look.character, look.done, { color }]}>完成</Text>
            </Key>
          )}
          {keys.map((key) => (
            <Key key={key} label={key} onPress={() => onPress(key)}>
              <Text style={look.character}>{key}</Text>
            </Key>
          ))}
          {isLast(index) && (
            <Key label={DELETE_KEY} isWide onPress={() => onPress(DELETE_KEY)}>
              <ImagePlus src={getImageUrlByGlobal('icon_delete.png')} style={look.delete} />
            </Key>
          )}
        </View>
      ))}
    </View>
  )
}

interface KeyProps {
  label: string
  isWide?: boolean
  onPress: () => void
  children: ReactNode
}

function Key({ label, isWide, onPress, children }: KeyProps) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      aria-label={label}
      style={({ pressed }) => [look.key, isWide && look.wide, pressed && look.pressed]}
      onPress={onPress}
    >
      {children}
    </Pressable>
  )
}

const useLook = createLook({
  keyboard: { width: 750, paddingTop: 20, gap: 15, backgroundColor: '#e5e5e5' },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingHorizontal: 10 },
  key: {
    width: 65,
    height: 85,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '#fff',
    boxShadow: '0 1px 1px #ccc',
  },
  wide: { width: 'auto', minWidth: 90 },
  pressed: { backgroundColor: '#d2d2d2' },
  character: { fontSize: 30, fontWeight: 500, color: '#000' },
  done: { fontSize: 26 },
  delete: { width: 48, height: 48 },
})
