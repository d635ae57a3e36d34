import { ThemeStyleModeConfig } from '@/common/enums/setting'
import { getAppConfig } from '@/platform/navigation/pageTable'

import { pictureStore } from './settings'
import type { ColorRole } from './slices/theme'
import { getState } from './store'

/** What stands in for colours that the operator's theme does not give, by the tenant's theme key. */
const fallbackColors: Record<string, Record<ColorRole, string>> = {
  vexa: { primary: '#007046', secondary: '#ab8e66' },
  pkrw: { primary: '#AF7D60', secondary: '#FFA633' },
  qv: { primary: '#857AFA', secondary: '#857AFA' },
}

let themeKey: string | undefined
const getThemeKey = () => (themeKey ??= getState().tenant.entity?.theme ?? 'vexa')

export const getTheme = () => getState().theme.entity

/** The colour that the tenant has of its own. */
export const getTenantColor = (role: ColorRole) => fallbackColors[getThemeKey()]?.[role] ?? ''

export function getColorByTheme(role: ColorRole) {
  const colors = getTheme()?.color
  return colors ? colors[role] : getTenantColor(role)
}

export const isSetThemeMode = () => !!getTheme()?.color
export const isSimplicityTheme = () => getTheme()?.styleMode === ThemeStyleModeConfig.Simplicity
export const isClassicTheme = () => !isSimplicityTheme()

/** In the simplicity look, the key of the gradient that lies behind modals. */
export const isSimplicityModalBackground = () =>
  isSimplicityTheme() && getState().tenant.entity?.simplicityModalBackgroundType

export const isCustomNavBar = () => getAppConfig().window.navigationStyle === 'custom'

/** A picture that all themes share. */
export const getImageUrlByGlobal = (file: string) => `${pictureStore}/global/${file}`
export const getImageUrlByTheme = (file: string) => `${pictureStore}/${getThemeKey()}/${file}`

/** The picture behind every page, which only the simplicity look has. */
export const getBackgroundImageByTheme = () =>
  (isSimplicityTheme() && getTheme()?.pageBackground?.backgroundImage) || ''

const withModifier = (names: string) => {
  const modifier = `${names.replace(/ .*/, '')}--simplicity`
  return names.split(' ').includes(modifier) ? names : `${names} ${modifier}`
}

/** Adds the simplicity form of a block to its class names: one text, or a record of them, which is changed. */
export function formatClassNamesByTheme<Names>(names: Names): Names {
  if (!isSimplicityTheme()) return names
  if (typeof names === 'string') return withModifier(names) as Names
  for (const [name, value] of Object.entries(names ?? {}))
    if (typeof value === 'string') Object.assign(names as object, { [name]: withModifier(value) })
  return names
}
