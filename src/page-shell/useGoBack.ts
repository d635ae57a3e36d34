import { navigateBack } from '@/platform/navigation/router'

import { useIsOnTop } from './useIsOnTop'

/** Leaves the page that asks. A second tap, while the page is going, must not close the one below it too. */
export function useGoBack() {
  const isOnTop = useIsOnTop()
  return () => {
    if (isOnTop()) void navigateBack()
  }
}
