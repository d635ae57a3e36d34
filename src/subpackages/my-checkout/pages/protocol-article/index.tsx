import { Text, View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Skeleton } from '@/components/states/Skeleton'
import { useOwnName } from '@/links/webPage'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { getArticlesById } from '@/services/invoices/memberInvoice'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/my-checkout/pages/protocol-article/index': { id?: Id | null; name?: string | null }
  }
}

/** The protocol of a way to pay. */
function ProtocolArticle() {
  const look = useLook()
  const { id = '', name } = usePageQuery<'/subpackages/my-checkout/pages/protocol-article/index'>()
  const title = useOwnName(name)
  const article = useLoad(async () => (await getArticlesById(id)).data, [id])
  if (article.failed) return <LoadFailure error={article.error} onRetry={article.reload} />
  return (
    <Skeleton loading={article.loading} title row={12}>
      <View style={look.article}>
        <Text role="heading" style={look.title}>
          {title || article.data?.name}
        </Text>
        <RichTextPlus nodes={article.data?.content} space="nbsp" />
      </View>
    </Skeleton>
  )
}

const useLook = createLook({
  article: { padding: 32 },
  title: { marginBottom: 16, fontSize: 38, fontWeight: '600', color: '#111', textAlign: 'center' },
})

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(ProtocolArticle))
