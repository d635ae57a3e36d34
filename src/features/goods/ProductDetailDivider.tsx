import { StyleSheet, View } from 'react-native'

import { createLook } from '@/components/look'
import { useStore } from '@/store/store'
import { isSimplicityTheme } from '@/store/theme'

/** The gap between two blocks of a product page: a grey band, or in the simplicity look a line of either weight. */
export function ProductDetailDivider({ type = 'heavy' }: { type?: 'heavy' | 'light' }) {
  const look = useLook()
  const isLine = useStore(isSimplicityTheme)
  return <View style={isLine ? [look[type], { height: StyleSheet.hairlineWidth }] : look.band} />
}

const useLook = createLook({
  band: { height: 20, backgroundColor: '#f6f6f6' },
  heavy: { backgroundColor: '#000' },
  light: { width: 686, alignSelf: 'center', backgroundColor: '#e3e3e3' },
})
