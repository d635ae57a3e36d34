import { useMemo } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { WebView } from 'react-native-webview'

import { htmlPage } from './htmlPage'
import { isWebAddress } from './navigation/url'

export interface WebPageProps {
  /** An http or https address; nothing shows for any other. */
  address: string
  /** Gives the view its place: it has no size of its own. */
  style?: StyleProp<ViewStyle>
}

export interface HtmlViewProps {
  markup: string
  /** Runs once the markup is there. What it hands to `tell(value)` comes out as text. */
  script?: string
  onTell?: (value: string) => void
  scrollEnabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** Shows a page of the web within the app. */
export const WebPage = ({ address, style }: WebPageProps) => (
  <View style={style}>{isWebAddress(address) && <WebView source={{ uri: address }} />}</View>
)

/** Shows markup as a page of its own, from which nothing of the app can be reached. */
export function HtmlView({ markup, script, onTell, scrollEnabled = true, style }: HtmlViewProps) {
  const source = useMemo(() => ({ html: htmlPage(markup, script) }), [markup, script])
  return (
    <View style={style}>
      <WebView
        source={source}
        onMessage={({ nativeEvent }) => onTell?.(nativeEvent.data)}
        scrollEnabled={scrollEnabled}
        bounces={false}
        scalesPageToFit={false}
        showsVerticalScrollIndicator={false}
        showsHorizontalScrollIndicator={false}
        style={styles.clear}
      />
    </View>
  )
}

// Fully see-through web views make some Android phones crash.
const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent', opacity: 0.99 } })
