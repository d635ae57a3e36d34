import { StyleSheet, View } from 'react-native'

import { type Overlay, showOverlay } from '@/platform/overlays/overlay'

let cover: Overlay | undefined
let isLifted = false

/** The guide slides away over what lies below it. While an advert may follow, that must not be the home page. */
export function coverPages() {
  if (!isLifted) cover ??= showOverlay(<View testID="page-cover" style={styles.cover} />)
}

/** For the rest of the run: the advert shows, or there is none. */
export function liftPageCover() {
  isLifted = true
  cover?.destroy()
  cover = undefined
}

const styles = StyleSheet.create({ cover: { flex: 1, backgroundColor: '#fff' } })
