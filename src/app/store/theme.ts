import { getState } from './store'
import type { ColorRole } from './slices/theme'
import { pictureStore } from './settings'

const fallbackColors: Record<string, Record<ColorRole, string>> = {
  vexa: { primary: '#007046', secondary: '#ab8e66' },
  pkrw: { primary: '#AF7D60', secondary: '#FFA633' },
  qv: { primary: '#857AFA', secondary: '#857AFA' },
}

let themeKey: string | undefined
const getThemeKey = () => (themeKey ??= getState().tenant.entity?.theme ?? 'vexa')

export const getColorByTheme = (role: ColorRole) => {
  const colors = getState().theme.entity?.color
  return colors ? colors[role] : (fallbackColors[getThemeKey()]?.[role] ?? '')
}

export const isSimplicityTheme = () => getState().theme.entity?.styleMode === 1

/** A picture that all themes share. */
export const getImageUrlByGlobal = (file: string) => `${pictureStore}/global/${file}`
export const getImageUrlByTheme = (file: string) => `${pictureStore}/${getThemeKey()}/${file}`
