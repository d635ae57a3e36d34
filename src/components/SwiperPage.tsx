import { createContext, type ReactNode, use } from 'react'
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native'

/** What stands on each page of a swiper. */
export const SwiperPages = createContext<ReactNode[][]>([])

/** A browser scrolls what is merely hidden to where the focus goes, and the pages would stand beside their places. */
export const clipped = { overflow: Platform.OS === 'web' ? 'clip' : 'hidden' } as ViewStyle

interface Props {
  index: number
  vertical: boolean
  /** The keyboard has come to something on the page. */
  onFocus?: () => void
}

export const SwiperPage = ({ index, vertical, onFocus }: Props) => (
  <View style={[styles.page, !vertical && styles.row]} onFocus={onFocus}>
    {use(SwiperPages)[index]?.map((item, place) => (
      <View key={place} style={styles.item}>
        {item}
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { flexDirection: 'row' },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
