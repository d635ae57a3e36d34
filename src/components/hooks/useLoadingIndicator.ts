import { useEffect } from 'react'

import { showLoading } from '@/platform/overlays/loading'

import { usePageOnTop } from '../overlays/AbovePages'

/** Shows the indicator during a load, and takes it away however that ends. Pages that lie on this one are left alone. */
export function useLoadingIndicator(isLoading: boolean, { title = '加载中', mask = false } = {}) {
  const isShown = usePageOnTop() && isLoading
  useEffect(() => {
    return isShown ? showLoading({ title, mask }) : undefined
  }, [isShown, title, mask])
}
