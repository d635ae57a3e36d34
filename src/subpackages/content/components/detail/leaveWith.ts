import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { showToast } from '@/platform/overlays/toast'

/** Says why the page has nothing more to show, and gives what leaves it. */
export function leaveWith(title: string) {
  showToast({ title, duration: 2500 })
  return () => navigateBackIncludeHome()
}
