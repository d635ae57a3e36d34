import { useEffect, useLayoutEffect, useState } from 'react'

import { usePagedList } from '@/components/hooks/usePagedList'
import { FeedPager } from '@/components/video/FeedPager'
import { usePageFrame } from '@/page-shell/themedPage'
import { LightStatusBar } from '@/platform/LightStatusBar'
import { getOpenerParams } from '@/platform/navigation/backParams'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { captureException } from '@/services/errorReporter'
import { useStore } from '@/store/store'

import type { NoteDetailProps } from '../../components/detail/useLoadedNote'
import { VideoNoteDetail } from './VideoNoteDetail'
import { videoSourceOf } from './videoSource'

/** So near to the end of the list, the next page is asked for. */
const PRELOAD_COUNT = 2

/** Video notes, one a screen, from the opened one on through the list in which it stood. */
export function ScrollVideoNotes({ id: openedId, page, ...origin }: NoteDetailProps) {
  const { videoNoteIds, currentIndex, setCurrentIndex, removeRow } = useVideoFeed(openedId)
  useBlackFrame()
  return (
    <>
      <LightStatusBar />
      <FeedPager
        items={videoNoteIds}
        initialIndex={currentIndex}
        onIndexChange={setCurrentIndex}
        renderItem={(id, { isCurrent }) => (
          <VideoNoteDetail
            key={id}
            id={id}
            page={page}
            {...(id === openedId && origin)}
            isCurrent={isCurrent}
            onSkip={videoNoteIds.length > 1 ? () => removeRow((each) => each === id) : undefined}
          />
        )}
      />
    </>
  )
}

/** The page is as black as its videos, also under the title bar. */
function useBlackFrame() {
  const { setNavigationBarProps, setPageOptions } = usePageFrame()
  useLayoutEffect(() => {
    setPageOptions({ style: { backgroundColor: '#000' } })
    setNavigationBarProps({ color: '#fff', customOptions: { navigationBarBackgroundColor: 'transparent' } })
    return () => {
      setPageOptions({ style: undefined })
      setNavigationBarProps({ color: undefined, customOptions: undefined })
    }
  }, [setNavigationBarProps, setPageOptions])
}

function useVideoFeed(openedId: string) {
  const instance = usePageInstance()
  const hasSubsite = useStore((state) => !!state.subsite.entity)
  const [source] = useState(() => videoSourceOf(openedId, getOpenerParams(instance)))
  const [currentIndex, setCurrentIndex] = useState(source.ids.indexOf(openedId))

  /** The feed's first page is all that it starts with. */
  async function loadPage(feedPage: number) {
    if (feedPage === 1) return { result: source.ids, hasMore: source.hasMore }
    const page = source.page + feedPage - 1
    const { ids, totalPage } = await source.request(page)
    return { result: ids, hasMore: page < totalPage }
  }
  const { rows, currentPage, onLoadMore, removeRow } = usePagedList(
    hasSubsite && loadPage,
    [],
    captureException,
    {
      keep: true,
    },
  )

  // Also after a page that held no video, and so has moved neither the index nor the end.
  useEffect(() => {
    if (currentPage > 0 && rows.length - 1 - currentIndex <= PRELOAD_COUNT) void onLoadMore()
  }, [currentIndex, currentPage, rows.length, onLoadMore])

  return { videoNoteIds: rows, currentIndex, setCurrentIndex, removeRow }
}
