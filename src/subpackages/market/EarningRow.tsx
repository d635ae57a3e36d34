import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** A file of the picture store. */
  icon: string
  title: string
  tip: string
  /** Missing while it is not known what the button will do. */
  label?: string
  /** Without it, the button is disabled. */
  onPress?: () => unknown
}

/** One way to earn chances in a game. */
export function EarningRow({ icon, title, tip, label, onPress }: Props) {
  const look = useLook()
  return (
    <View style={look.row}>
      <ImagePlus src={getImageUrlByGlobal(icon)} mode="aspectFit" style={look.icon} />
      <View style={look.texts}>
        <Text style={look.title}>{title}</Text>
        <Text style={look.tip}>{tip}</Text>
      </View>
      {!!label && (
        <Pressable
          role="button"
          disabled={!onPress}
          hitSlop={8}
          style={[look.button, !onPress && look.disabled]}
          onPress={() => void onPress?.()}
        >
          <Text style={look.label}>{label}</Text>
        </Pressable>
      )}
    </View>
  )
}

const useLook = createLook({
  row: { gap: 16, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 64, height: 64 },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: 26, fontWeight: 700, color: '#333' },
  tip: { fontSize: 22, lineHeight: 30, color: '#7a6650' },
  button: {
    minWidth: 128,
    height: 60,
    paddingHorizontal: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: '#e5493d',
  },
  disabled: { backgroundColor: '#c4b8a8' },
  label: { fontSize: 26, fontWeight: 500, color: '#fff' },
})
