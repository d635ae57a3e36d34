import { usePageInstance } from '@/platform/PageHost'
import { getCurrentPages, navigateBack } from '@/platform/router'

/** Leaves the page that asks. A second tap, while the page is going, must not close the one below it too. */
export function useGoBack() {
  const { key } = usePageInstance()
  return () => {
    if (getCurrentPages().at(-1)?.key === key) void navigateBack()
  }
}
