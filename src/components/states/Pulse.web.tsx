import { View, type ViewProps, type ViewStyle } from 'react-native'

/** The browser runs the animation by itself, also while it still compiles the code of the page. */
export const Pulse = ({ style, ...props }: ViewProps) => <View {...props} style={[style, pulse]} />

const pulse = {
  animationKeyframes: { '0%': { opacity: 1 }, '50%': { opacity: 0 }, '100%': { opacity: 1 } },
  animationDuration: '2s',
  animationIterationCount: 'infinite',
} as ViewStyle
