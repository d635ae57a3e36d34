import { handleBack } from '@/platform/navigation/back'
import { navigateBack } from '@/platform/navigation/router'

import { useIsOnTop } from './useIsOnTop'

/**
 * Does what Back does: leaves the page that asks, unless something on it has its own answer. A second tap, while the
 * page is going, must not close the one below it too.
 */
export function useGoBack() {
  const isOnTop = useIsOnTop()
  return () => {
    if (isOnTop() && !handleBack()) void navigateBack()
  }
}
