import { usePageInstance } from '@/platform/navigation/PageHost'
import { isPageShown } from '@/platform/navigation/pageLife'
import { navigateBack } from '@/platform/navigation/router'

/** Goes back once a call has succeeded, unless the member has left the page meanwhile. */
export function useLeave() {
  const { key } = usePageInstance()
  return async () => {
    if (isPageShown(key)) await navigateBack()
  }
}
