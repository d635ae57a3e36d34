import { hexToRgba } from '@/common/pure/colors'
import { useStore } from '@/store/store'
import { getColorByTheme, isSimplicityTheme } from '@/store/theme'

/** The theme's colours, for whatever is drawn anew when it changes. A theme may lack either colour. */
export function useThemeTones() {
  useStore((state) => state.theme.entity)
  const primary = getColorByTheme('primary') ?? undefined
  const secondary = getColorByTheme('secondary') ?? undefined
  const isSimple = isSimplicityTheme()
  return {
    primary,
    secondary,
    isSimple,
    /** Of tags and hints on goods: red, or in the simplicity look the theme's. */
    accent: (isSimple && primary) || '#ff3b30',
    tinted: { color: primary, backgroundColor: hexToRgba(primary ?? '', 0.1) },
  }
}
