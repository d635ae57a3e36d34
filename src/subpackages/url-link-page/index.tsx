import { StyleSheet } from 'react-native'

import { useIsOurs } from '@/links/webPage'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { WebPage } from '@/platform/webView'
import { isOnKnownHost } from '@/store/knownHosts'

import { parseSite, readAddress } from './address'
import { OutsideSite } from './OutsideSite'

/** Shows a page of the web. One that only a link from outside names could pass itself off as the mall's. */
function UrlLinkPage() {
  const isOurs = useIsOurs()
  const address = readAddress(usePageInstance().params)
  if (isOurs || isOnKnownHost(address)) return <WebPage address={address} style={styles.page} />
  const site = parseSite(address)
  return site && <OutsideSite site={site} />
}

const styles = StyleSheet.create({ page: { flex: 1 } })

export default withBasicPage([Disabled.Share])(UrlLinkPage)
