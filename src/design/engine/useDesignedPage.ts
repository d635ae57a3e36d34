import { useState } from 'react'

import { useStore } from '@/app/store/store'
import { searchStringify } from '@/common/pure/queries'
import { useLoad } from '@/components/useLoad'
import { EventChannel } from '@/platform/events'
import { usePageEvents, usePageInstance } from '@/platform/PageHost'
import type { Answer } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import type { DecorationPage } from '@/services/page'

import { type DesignedPage, readDesignedPage } from './designedPage'
import { keepUnchanged } from './keepUnchanged'
import { useLoadingIndicator } from './useLoadingIndicator'

/**
 * The page that the operator designed, as the current mall has it. Each time the member returns to it, it is asked for
 * again in silence: one that was published anew shows, and an unchanged one stays the same object.
 *
 *     const { page, event, share } = useDesignedPage(() => getFrontPageByType({ type: PageType.Platform }))
 *     useDesignedFrame(page)
 *     usePageHandlers({ onShareAppMessage: () => share() })
 *     return (
 *       <Skeleton loading={!page} row={30}>
 *         <Decoration tree={page?.tree} pageType={PageType.Platform} event={event} />
 *       </Skeleton>
 *     )
 */
export function useDesignedPage(load: () => Answer<DecorationPage>, onRepublished?: () => void) {
  const { path, params } = usePageInstance()
  const subsite = useStore((state) => state.subsite.entity?.id)
  const [event] = useState(() => new EventChannel())
  // The tab page below an opened link waits until somebody goes there.
  const [isVisited, setVisited] = useState(false)
  const [shown, setShown] = useState<{ subsite: number; page: DesignedPage }>()
  const page = shown?.subsite === subsite ? shown?.page : undefined

  async function show(signal: AbortSignal) {
    const { data } = await load()
    if (signal.aborted || subsite === undefined) return
    const next = keepUnchanged(page, readDesignedPage(data))
    if (next === page) return
    setShown({ subsite, page: next })
    if (page) onRepublished?.()
  }

  const { loading, reload } = useLoad(isVisited && subsite !== undefined && show, [], captureException)
  usePageEvents({
    show() {
      setVisited(true)
      void reload()
    },
  })

  useLoadingIndicator(loading && !page)

  return {
    /** Missing until the first answer is there, and again when the member changes to another mall. */
    page,
    event,
    /** The message that shares the page with this query, or with its own. */
    share: (query: object = params) => ({ ...page?.share, path: `${path}?${searchStringify(query)}` }),
  }
}
