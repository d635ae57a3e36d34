import { Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

interface Way {
  label: string
  onPress: () => void
}

interface Props {
  title: string
  hint?: string
  /** To what was submitted. */
  review: Way
  onward: Way
}

/** Confirms that a comment or a photo has arrived, and offers two ways on. */
export function Submitted({ title, hint, review, onward }: Props) {
  const look = useLook()
  return (
    <View>
      <View style={look.status}>
        <View style={look.header}>
          <Image
            source={getImageUrlByGlobal('icon-pay-success.png')}
            accessibilityLabel=""
            style={look.icon}
          />
          <Text role="heading" style={look.title}>
            {title}
          </Text>
        </View>
        {hint !== undefined && <Text style={look.hint}>{hint}</Text>}
      </View>
      <View style={look.buttons}>
        <ThemeButton type="default" style={[look.button, look.review]} onPress={review.onPress}>
          {review.label}
        </ThemeButton>
        <ThemeButton type="default" style={[look.button, look.onward]} onPress={onward.onPress}>
          {onward.label}
        </ThemeButton>
      </View>
    </View>
  )
}

const useLook = createLook({
  status: { alignItems: 'center', gap: 24, paddingVertical: 80, paddingHorizontal: 30 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  icon: { width: 50, height: 50 },
  title: { fontSize: 36, fontWeight: 'bold', color: '#000' },
  hint: { fontSize: 26, color: '#888', textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
  button: {
    width: 300,
    minHeight: 80,
    borderWidth: 1,
    borderRadius: 40,
    fontSize: 32,
    backgroundColor: 'transparent',
  },
  review: { borderColor: '#e3e3e3', color: '#000' },
  onward: { borderColor: '#007046', color: '#007046' },
})
