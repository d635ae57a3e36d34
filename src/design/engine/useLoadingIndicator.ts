import { useEffect } from 'react'

import { hideLoading, showLoading } from '@/platform/loading'

/** Shows that the page is on its way, in front of its placeholder. */
export function useLoadingIndicator(isLoading: boolean) {
  useEffect(() => {
    if (!isLoading) return
    showLoading({ title: '加载中' })
    return hideLoading
  }, [isLoading])
}
