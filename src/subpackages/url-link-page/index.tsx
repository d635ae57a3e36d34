import { StyleSheet } from 'react-native'

import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { WebPage } from '@/platform/webView'

import { readAddress } from './address'

/** Shows a page of the web. */
function UrlLinkPage() {
  const { params } = usePageInstance()
  return <WebPage address={readAddress(params)} style={styles.page} />
}

const styles = StyleSheet.create({ page: { flex: 1 } })

export default withBasicPage([Disabled.Share])(
  withBasicTheme({ navigatorBar: {}, page: { disableScroll: true } })(UrlLinkPage),
)
