import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

import { getImageUrlByGlobal } from '@/store/theme'

import { useThemeTones } from '../hooks/useThemeTones'
import { createLook } from '../look'
import { BackgroundImage } from '../pictures/BackgroundImage'

interface Props {
  /** Without it the mark stays as it was. */
  checked?: boolean
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** A check mark that only shows a state. The row around it handles the tap, and tells the state as `aria-checked`. */
export function Radio({ checked, disabled = false, style }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const [shown, setShown] = useState(checked ?? false)
  if (checked !== undefined && checked !== shown) setShown(checked)

  const picture = shown ? 'icon_selected.png' : disabled ? 'disabled_radio.png' : 'uncheck.png'
  return (
    <View style={[look.circle, style]}>
      <View style={[look.mark, shown && { backgroundColor: color }]}>
        <BackgroundImage src={getImageUrlByGlobal(picture)} />
      </View>
    </View>
  )
}

const useLook = createLook({
  circle: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  mark: { width: '100%', height: '100%', borderRadius: 18 },
})
