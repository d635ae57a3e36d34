import { useMemo } from 'react'

import { useStore } from '@/app/store/store'
import { usePageInstance } from '@/platform/PageHost'

import { Decoration } from '../engine/Decoration'

/** The app's own tab bar, which the operator designs like a page. */
export function CustomTabBar() {
  const tabBar = useStore((state) => state.tabBar.entity)
  const { path, params } = usePageInstance()
  const additions = useMemo(() => ({ standardTabBar: { path, params } }), [path, params])
  return <Decoration tree={tabBar} additions={additions} />
}
