import { StyleSheet } from 'react-native'

import { AddressPicture } from '@/features/mall/AddressPicture'
import { useOwnName } from '@/links/webPage'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/distribution/pages/distribution-protocol/index': {
      title?: string | null
      protocolUrl?: string | null
    }
  }
}

/** The distributors' agreement, which the operator publishes as one picture. */
function DistributionProtocol() {
  const { title: given, protocolUrl } =
    usePageQuery<'/subpackages/distribution/pages/distribution-protocol/index'>()
  const title = useOwnName(given)
  useNavigationTitle(title)

  return (
    <ScrollArea style={styles.page}>
      <AddressPicture src={protocolUrl} alt={title || '电子协议'} />
    </ScrollArea>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })

export default withBasicPage()(DistributionProtocol)
