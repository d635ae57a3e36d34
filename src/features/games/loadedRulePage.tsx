import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Answer, Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'

import { useActivityId } from './useActivityId'

/**
 * The page for the rules of a game that it loads itself, by the query's `id`.
 *
 *     export default loadedRulePage(getFontWheelDrawActivityById)
 */
export function loadedRulePage(getActivity: (id: Id) => Answer<{ description?: string | null }>) {
  function Ruler() {
    const look = useLook()
    const id = useActivityId()
    const rules = useLoad(
      !!id && (async () => (await getActivity(id)).data.description ?? ''),
      [id],
      captureException,
      { keep: true },
    )
    useLoadingIndicator(rules.loading)
    if (rules.failed) return <LoadFailure error={rules.error} onRetry={rules.reload} />
    if (rules.data === undefined) return null
    return (
      <ScrollArea style={look.page} contentContainerStyle={look.content}>
        {rules.data !== '' && <RichTextPlus nodes={rules.data} space="nbsp" />}
      </ScrollArea>
    )
  }
  return withBasicPage()(Ruler)
}

const useLook = createLook({
  page: { flex: 1, backgroundColor: '#fff' },
  content: { paddingVertical: 48, paddingHorizontal: 40 },
})
