import { tellThen } from '@/components/overlays/tellThen'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { useTellOpener } from '@/platform/navigation/useTellOpener'

/**
 * For the end of a form's action: says how it went, and gives the way back once that could be read. The page below
 * gets the data at once, for a member who does not wait or has gone back already.
 */
export function useReturn() {
  const tellOpener = useTellOpener()
  return (toast: Parameters<typeof tellThen>[0], pause: number, data: Record<string, unknown>) => {
    tellOpener(data)
    return tellThen(toast, () => navigateBackIncludeHome(), pause)
  }
}
