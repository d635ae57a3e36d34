import { useState } from 'react'

import { tellThen } from '@/components/overlays/tellThen'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { tellPage } from '@/platform/navigation/backParams'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { getCurrentPages } from '@/platform/navigation/router'

/**
 * For the end of a form's action: says how it went, and gives the way back once that could be read. The page below
 * gets the data at once, for a member who does not wait or has gone back already.
 */
export function useReturn() {
  const { key } = usePageInstance()
  const [opener] = useState(() => {
    const pages = getCurrentPages()
    return pages[pages.findIndex((page) => page.key === key) - 1]
  })
  return (toast: Parameters<typeof tellThen>[0], pause: number, data: Record<string, unknown>) => {
    if (opener) tellPage(opener, data)
    return tellThen(toast, () => navigateBackIncludeHome(), pause)
  }
}
