import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, Text } from 'react-native'

import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'

interface Props {
  label: string
  /** For a row of a list. */
  small?: boolean
  onPress: () => unknown
}

/** The button of the campaigns' popups, which keeps its colours in every theme. */
export function OrangeButton({ label, small = false, onPress }: Props) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      {...useTouchArea()}
      style={[look.button, small && look.small]}
      onPress={() => void onPress()}
    >
      <LinearGradient
        colors={['#ffab00', '#ff7300']}
        start={{ x: 0, y: 0 }}
        end={{ x: 0.5, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <Text style={[look.label, small && look.smallLabel]}>{label}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  button: {
    width: 360,
    height: 96,
    borderRadius: 48,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  small: { width: 144, height: 56 },
  label: { fontSize: 34, fontWeight: 700, color: '#fff' },
  smallLabel: { fontSize: 26, fontWeight: 500 },
})
