import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'

import { Chevron } from './Chevron'

export function BackToTop({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) {
  const look = useLook()
  return (
    <Pressable role="button" aria-label="回到顶部" style={[look.button, style]} onPress={onPress}>
      <Chevron points="up" size={22} />
    </Pressable>
  )
}

const useLook = createLook({
  button: {
    position: 'absolute',
    right: 32,
    bottom: 64,
    width: 88,
    height: 88,
    paddingTop: 8,
    borderRadius: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)',
  },
})
