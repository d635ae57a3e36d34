import { useLayoutEffect } from 'react'

import { usePageFrame } from '@/page-shell/themedPage'

import { useVideoObserver } from '../basic/video/useVideoObserver'
import type { DesignedPage } from './designedPage'

/**
 * Gives the frame the title, the bar and the background that the operator designed for the page, and lets the page's
 * videos play while it shows.
 */
export function useDesignedFrame(page: DesignedPage | undefined, title = page?.name) {
  const frame = usePageFrame()
  useVideoObserver(page?.tree)
  useLayoutEffect(() => {
    // Without a title, the bar says what the window settings of the page say.
    frame.setNavigationBarProps({ title: title || undefined })
  }, [frame, title])
  useLayoutEffect(() => {
    if (!page) return
    frame.setNavigationBarProps({ customOptions: page.navigationBar })
    frame.setPageOptions({ style: page.tree.props?.style ?? {} })
  }, [frame, page])
}
