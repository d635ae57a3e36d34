import { View, type ViewProps } from 'react-native'

import { getPx, SAFE_BOTTOM_HEIGHT } from '@/common/pure/layout'
import { useStore } from '@/store/store'
import { isClassicTheme, isSetThemeMode } from '@/store/theme'

/** The bar at the foot of a page, clear of the home indicator. */
export function SafeAreaFooter({ style, ...footer }: ViewProps) {
  const isSet = useStore(isSetThemeMode)
  const isClassic = useStore(isClassicTheme)
  return (
    <View
      {...footer}
      style={[
        isSet && isClassic && { backgroundColor: '#fff' },
        style,
        { paddingBottom: getPx(SAFE_BOTTOM_HEIGHT) },
      ]}
    />
  )
}
