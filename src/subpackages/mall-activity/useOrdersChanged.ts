import { getBackParams, refreshCurrPageData } from '@/platform/navigation/backParams'
import { usePageEvents } from '@/platform/navigation/PageHost'

/** Tells that a page above this one has changed a ticket order: at the return, or as soon as it is known. */
export function useOrdersChanged(onChanged: () => unknown) {
  function takeWord() {
    if (!getBackParams().isRefreshMallActivityOrder) return
    refreshCurrPageData({ isRefreshMallActivityOrder: false })
    onChanged()
  }
  usePageEvents({ show: takeWord, told: takeWord })
}
