import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { isPageShown } from '@/platform/navigation/pageLife'
import { getCurrentPages, navigateBack } from '@/platform/navigation/router'
import { showToast } from '@/platform/overlays/toast'

/** Leaves the page and says why. One that was opened by a shared link has only the home page to go to. */
export function useBackPage() {
  const { key } = usePageInstance()
  return async (message?: string) => {
    if (message) showToast({ title: message, duration: 2500 })
    if (!isPageShown(key)) return
    if (getCurrentPages().length > 1) await navigateBack()
    else navigateBackIncludeHome()
  }
}
