import { useEffect } from 'react'

import { usePageFrame } from './themedPage'

/** Until there is a title, the bar says what the window settings say. */
export function useNavigationTitle(title?: string | false | null) {
  const frame = usePageFrame()
  useEffect(() => {
    if (title) frame.setNavigationBarProps({ title })
  }, [frame, title])
}
