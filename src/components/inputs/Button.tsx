import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'

import { createLook } from '../look'
import { ThemeButton } from './ThemeButton'

interface Props extends Omit<ViewProps, 'style'> {
  type?: 'primary' | 'default'
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  onClick?: () => void
  /** The label. */
  children?: ReactNode
}

/** The themed button at its usual height, as wide as what it stands in. */
export function Button({ type, disabled, style, onClick, children, ...others }: Props) {
  const look = useLook()
  return (
    <View style={[look.place, style]} {...others}>
      <ThemeButton type={type} disabled={disabled} onPress={onClick} style={look.button}>
        {children}
      </ThemeButton>
    </View>
  )
}

const useLook = createLook({ place: { height: 80 }, button: { width: '100%', height: '100%' } })
