import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native'

import { useWindow } from '@/platform/window'

/** Takes the height that its parent has left. What it holds scrolls together with the spacing and ground of `style`. */
export function ScrollViewFlex({ style, children, ...outer }: ViewProps) {
  const { insets } = useWindow()
  const { backgroundColor } = StyleSheet.flatten(style) ?? {}
  return (
    <View {...outer} style={[styles.outer, { backgroundColor }]}>
      <ScrollView contentContainerStyle={{ paddingBottom: insets.bottom }}>
        <View style={style}>{children}</View>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({ outer: { flex: 1 } })
