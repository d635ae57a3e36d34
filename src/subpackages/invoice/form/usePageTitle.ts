import { useEffect } from 'react'

import { usePageFrame } from '@/page-shell/themedPage'

/** Puts another title in place of the one in the page's window settings. */
export function usePageTitle(title: string | false) {
  const { setNavigationBarProps } = usePageFrame()
  useEffect(() => {
    if (title) setNavigationBarProps({ title })
  }, [title, setNavigationBarProps])
}
