import { getBackParams, refreshCurrPageData } from '@/platform/navigation/backParams'
import { usePageEvents } from '@/platform/navigation/PageHost'

/** Tells, at the return to a page, that a page above it has changed a ticket order. */
export function useOrdersChanged(onChanged: () => unknown) {
  usePageEvents({
    show() {
      if (!getBackParams().isRefreshMallActivityOrder) return
      refreshCurrPageData({ isRefreshMallActivityOrder: false })
      onChanged()
    },
  })
}
