import { useStore } from '@/store/store'
import { getColorByTheme, isSimplicityTheme } from '@/store/theme'

/** The colour of tags and hints on goods: red, or in the simplicity look the theme's. */
export const useAccent = () =>
  useStore(() => (isSimplicityTheme() && getColorByTheme('primary')) || '#ff3b30')
