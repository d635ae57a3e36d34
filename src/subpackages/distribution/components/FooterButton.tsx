import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

interface Props {
  label: string
  onPress: () => void
  disabled?: boolean
  /** A tap on the disabled button, which hears none itself. */
  onRefused?: () => void
  style?: StyleProp<ViewStyle>
  /** Stands above the button. */
  children?: ReactNode
}

export function FooterButton({ label, onPress, disabled, onRefused, style, children }: Props) {
  const look = useLook()
  return (
    <SafeAreaFooter style={[look.footer, style]}>
      {children}
      <View>
        <ThemeButton disabled={disabled} style={look.button} onPress={onPress}>
          {label}
        </ThemeButton>
        {disabled && onRefused && (
          <Pressable
            accessible={false}
            aria-hidden
            tabIndex={-1}
            style={StyleSheet.absoluteFill}
            onPress={onRefused}
          />
        )}
      </View>
    </SafeAreaFooter>
  )
}

const useLook = createLook({
  footer: { backgroundColor: '#fff', boxShadow: '0 -1px 6px rgba(0, 0, 0, 0.05)' },
  button: { height: 80, marginVertical: 20, marginHorizontal: 32 },
})
