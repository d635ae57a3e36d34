import { useMemo } from 'react'

import { Decoration } from '@/design/engine/Decoration'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { useStore } from '@/store/store'

/** The app's own tab bar, which the operator designs like a page. */
export function CustomTabBar() {
  const tabBar = useStore((state) => state.tabBar.entity)
  const { path, params } = usePageInstance()
  const additions = useMemo(() => ({ standardTabBar: { path, params } }), [path, params])
  return <Decoration tree={tabBar} additions={additions} />
}
