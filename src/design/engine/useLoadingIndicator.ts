import { useEffect } from 'react'

import { usePageOnTop } from '@/components/overlays/AbovePages'
import { hideLoading, showLoading } from '@/platform/overlays/loading'

/** Shows that the page is on its way, in front of its placeholder. Other pages that lie on it are left alone. */
export function useLoadingIndicator(isLoading: boolean, title = '加载中') {
  const onTop = usePageOnTop()
  const isShown = isLoading && onTop
  useEffect(() => {
    if (!isShown) return
    showLoading({ title })
    return hideLoading
  }, [isShown, title])
}
