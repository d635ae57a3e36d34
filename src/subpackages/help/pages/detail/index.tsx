import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { createLook } from '@/components/look'
import { CustomPagebackground } from '@/components/pictures/CustomPagebackground'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { CustomNavBar } from '@/page-shell/CustomNavBar'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Id } from '@/services/client'
import { getImageUrlByGlobal } from '@/store/theme'

import { loadHelpSections } from '../../loadHelpSections'
import { withHelpPage } from '../../withHelpPage'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/help/pages/detail/index': { id: Id; name?: string | null }
  }
}

const loadContent = async (id: string) =>
  (await loadHelpSections()).find((section) => String(section.id) === id)?.content ?? ''

/** The answer to one question. */
function HelpDetail() {
  const look = useLook()
  const { id, name } = usePageQuery<'/subpackages/help/pages/detail/index'>()
  const content = useLoad(!!id && (() => loadContent(id)), [id])
  useLoadingIndicator(content.loading)
  useNavigationTitle(name)

  return (
    <>
      <CustomPagebackground />
      <CustomNavBar title="详情" customOptions={{ navigationBarBackgroundColor: 'transparent' }} />
      <ScrollArea style={look.area} contentContainerStyle={look.content}>
        {content.failed && <LoadFailure error={content.error} onRetry={content.reload} />}
        {content.data === '' && <Empty picture={getImageUrlByGlobal('empty_search.png')} label="暂无内容" />}
        {!!content.data && <RichTextPlus nodes={content.data} space="nbsp" />}
      </ScrollArea>
    </>
  )
}

const useLook = createLook({ area: { flex: 1 }, content: { padding: 32 } })

export default withHelpPage(HelpDetail)
