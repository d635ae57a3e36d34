import { useEffect } from 'react'

import { useIsPageShown } from '@/platform/navigation/PageHost'
import { hideLoading, showLoading } from '@/platform/overlays/loading'

/** Shows "加载中" during a load, and takes it away however the load or its page ends. */
export function useLoadingIndicator(isLoading: boolean, mask = false) {
  const isOn = useIsPageShown() && isLoading
  useEffect(() => {
    if (!isOn) return undefined
    showLoading({ title: '加载中', mask })
    return hideLoading
  }, [isOn, mask])
}
