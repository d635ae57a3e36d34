import { DESIGN_FLOAT_TAB_BAR_BOTTOM, DESIGN_FLOAT_TAB_BAR_HEIGHT } from '@/common/pure/layout'
import { isTabPage } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { scaled } from '@/platform/window'
import type { ProtocolNode } from '@/store/slices/protocol'
import { useStore } from '@/store/store'

/** What a page leaves free at its end, in design pixels, so that a tab bar that floats over it covers nothing for good. */
export function getFloatingBarSpace(tabBar?: ProtocolNode | null) {
  const style = tabBar?.props?.style as { position?: string } | undefined
  return style?.position === 'fixed' ? DESIGN_FLOAT_TAB_BAR_HEIGHT + 2 * DESIGN_FLOAT_TAB_BAR_BOTTOM : 0
}

/** The same for a tab page, in points. */
export function useFloatingBarSpace() {
  const { path } = usePageInstance()
  const tabBar = useStore((state) => state.tabBar.entity)
  return isTabPage(path) ? scaled(getFloatingBarSpace(tabBar)) : 0
}
