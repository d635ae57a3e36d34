import { hexToRgba } from '@/common/pure/colors'
import { useStore } from '@/store/store'
import { getColorByTheme, getTenantColor, isSimplicityTheme } from '@/store/theme'
import { getButtonStyleByTheme } from '@/store/themeStyles'

/** Draws the component anew when the theme arrives or changes. */
const useTheme = () => useStore((state) => state.theme.entity)

/** The theme's colours, or the tenant's own where the theme lacks one. */
export function useThemeTones() {
  useTheme()
  const primary = getColorByTheme('primary') || getTenantColor('primary')
  const secondary = getColorByTheme('secondary') || getTenantColor('secondary')
  const isSimple = isSimplicityTheme()
  return {
    primary,
    secondary,
    isSimple,
    /** Of tags and hints on goods: red, or in the simplicity look the theme's. */
    accent: isSimple ? primary : '#ff3b30',
    tinted: { color: primary, backgroundColor: hexToRgba(primary, 0.1) },
  }
}

/** How the operator has set the buttons: nothing, until there is a theme. */
export function useButtonStyle(...button: Parameters<typeof getButtonStyleByTheme>) {
  useTheme()
  return getButtonStyleByTheme(...button)
}
