import { useState } from 'react'

import { tellPage } from './backParams'
import { usePageInstance } from './PageHost'
import { getCurrentPages } from './router'

/**
 * Leaves data for the page from which this one was opened, such as a list that shows what has changed here. It gets
 * them also when the member has gone back there before the answer came.
 */
export function useTellOpener() {
  const { key } = usePageInstance()
  const [opener] = useState(() => {
    const pages = getCurrentPages()
    return pages[pages.findIndex((page) => page.key === key) - 1]
  })
  return (data: Record<string, unknown> = {}) => {
    if (opener) tellPage(opener, data)
  }
}
