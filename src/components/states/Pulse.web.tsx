import { View, type ViewProps, type ViewStyle } from 'react-native'

/** The browser moves it by itself, also while the code of the page that it stands in for is still being read. */
export const Pulse = ({ style, ...props }: ViewProps) => <View {...props} style={[style, pulse]} />

const pulse = {
  animationKeyframes: { '0%': { opacity: 1 }, '50%': { opacity: 0 }, '100%': { opacity: 1 } },
  animationDuration: '2s',
  animationIterationCount: 'infinite',
} as ViewStyle
