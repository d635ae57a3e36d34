import { useEffect } from 'react'

import { usePageFrame } from '@/page-shell/themedPage'

/** Until there is a title, the bar says what the window settings say. */
export function useNavigationTitle(title?: string) {
  const frame = usePageFrame()
  useEffect(() => {
    if (title) frame.setNavigationBarProps({ title })
  }, [frame, title])
}
