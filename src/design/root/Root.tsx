import type { ReactNode } from 'react'
import { View } from 'react-native'

export default function Root({ children }: { children?: ReactNode }) {
  return <View>{children}</View>
}
