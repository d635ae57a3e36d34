import { Pressable, Text } from 'react-native'

import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'

interface Props {
  label: string
  /** What it is for, where several buttons read the same. */
  subject?: string
  picture?: string | null
  large?: boolean
  /** It looks disabled, and still takes taps. */
  dimmed?: boolean
  onPress: () => unknown
}

/** A button on the picture that the operator chose. Without one, the label stands alone. */
export function PictureButton({ label, subject, picture, large = false, dimmed = false, onPress }: Props) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      aria-label={subject ? `${label} ${subject}` : label}
      {...useTouchArea()}
      style={[look.button, large && look.large, dimmed && look.dimmed]}
      onPress={() => void onPress()}
    >
      <BackgroundImage src={picture ?? undefined} resizeMode="stretch" />
      <Text style={[look.label, large && look.largeLabel, !picture && !large && look.alone]}>{label}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  button: {
    width: 144,
    height: 56,
    borderRadius: 48,
    overflow: 'hidden',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  large: { width: 420, height: 96 },
  dimmed: { opacity: 0.5 },
  label: { fontSize: 26, fontWeight: 500, color: '#fff' },
  largeLabel: { fontSize: 36, fontWeight: 700 },
  alone: { color: '#ff7300' },
})
