import { getBackParams, refreshCurrPageData } from '@/platform/navigation/backParams'
import { usePageEvents } from '@/platform/navigation/PageHost'

/** Takes note, once, that the member has come back to the page from logging in. */
export function useLoginReturn(onReturn?: () => void) {
  usePageEvents({
    show() {
      if (!getBackParams().isLogin) return
      refreshCurrPageData({ isLogin: false })
      onReturn?.()
    },
  })
}
