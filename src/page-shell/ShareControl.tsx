import { Pressable, View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { createLook } from '@/components/look'
import { showToast } from '@/platform/overlays/toast'

import { sharePage } from './sharing'

/** Sends the page to a friend. */
export function ShareControl({ color }: { color: string }) {
  const look = useLook()
  const ink = { borderColor: color }
  const share = useAction(async () => {
    const isShared = await sharePage()
    return () => isShared && showToast({ title: '分享成功' })
  })
  return (
    <Pressable role="button" aria-label="分享" style={look.control} onPress={() => share.run()}>
      <View style={look.icon}>
        <View style={[look.line, look.upLine, ink]} />
        <View style={[look.line, look.downLine, ink]} />
        <View style={[look.ring, look.start, ink]} />
        <View style={[look.ring, look.upper, ink]} />
        <View style={[look.ring, look.lower, ink]} />
      </View>
    </Pressable>
  )
}

/** Drawn, like the way back: it is there when no picture can be loaded. */
const useLook = createLook({
  control: { flex: 1, paddingRight: 32, alignItems: 'flex-end', justifyContent: 'center' },
  icon: { width: 36, height: 36 },
  ring: { position: 'absolute', width: 12, height: 12, borderRadius: 6, borderWidth: 3 },
  start: { left: 0, top: 12 },
  upper: { right: 0, top: 0 },
  lower: { right: 0, bottom: 0 },
  line: { position: 'absolute', left: 10, width: 16, borderTopWidth: 3 },
  upLine: { top: 10.5, transform: [{ rotate: '-27deg' }] },
  downLine: { top: 22.5, transform: [{ rotate: '27deg' }] },
})
