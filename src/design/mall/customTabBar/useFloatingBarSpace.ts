import { DESIGN_FLOAT_TAB_BAR_BOTTOM, DESIGN_FLOAT_TAB_BAR_HEIGHT } from '@/common/pure/layout'
import { isTabPage } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { scaled } from '@/platform/window'
import { useStore } from '@/store/store'

/** What a tab page leaves free at its end, so that a tab bar that floats over it covers nothing for good. */
export function useFloatingBarSpace() {
  const { path } = usePageInstance()
  const style = useStore((state) => state.tabBar.entity?.props?.style) as { position?: string } | undefined
  const isCovered = style?.position === 'fixed' && isTabPage(path)
  return isCovered ? scaled(DESIGN_FLOAT_TAB_BAR_HEIGHT + 2 * DESIGN_FLOAT_TAB_BAR_BOTTOM) : 0
}
