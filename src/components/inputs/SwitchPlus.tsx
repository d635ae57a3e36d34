import { Pressable, View } from 'react-native'

import { useThemeTones } from '../hooks/useThemeTones'
import { createLook } from '../look'

interface Props {
  /** What a screen reader calls it. */
  label: string
  checked?: boolean
  checkedColor?: string
  /** Told of every tap. The switch stays where it is until its owner changes `checked`. */
  onChange?: () => void
}

export function SwitchPlus({ label, checked = false, checkedColor, onChange }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <Pressable
      role="switch"
      aria-label={label}
      aria-checked={checked}
      hitSlop={8}
      style={[look.track, checked && { alignItems: 'flex-end', backgroundColor: checkedColor ?? primary }]}
      onPress={() => onChange?.()}
    >
      <View style={look.knob} />
    </Pressable>
  )
}

const useLook = createLook({
  track: { width: 100, height: 60, padding: 4, borderRadius: 30, backgroundColor: '#cecece' },
  knob: { width: 52, height: 52, borderRadius: 26, backgroundColor: '#fff' },
})
