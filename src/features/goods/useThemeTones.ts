import { hexToRgba } from '@/common/pure/colors'
import { useStore } from '@/store/store'
import { getColorByTheme, isSimplicityTheme } from '@/store/theme'

/** The theme's colours, for blocks that are drawn anew when it changes. */
export function useThemeTones() {
  const primary = useStore(() => getColorByTheme('primary'))
  const secondary = useStore(() => getColorByTheme('secondary'))
  const isSimple = useStore(isSimplicityTheme)
  const tinted = { color: primary, backgroundColor: hexToRgba(primary ?? '', 0.1) }
  return { primary, secondary, isSimple, tinted }
}
