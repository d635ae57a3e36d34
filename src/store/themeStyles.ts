import { ThemeStyleModeConfig } from '@/common/enums/setting'
import { hexToRgba } from '@/common/pure/colors'

import type { ColorRole } from './slices/theme'
import { getBackgroundImageByTheme, getColorByTheme, getTheme, isSimplicityTheme } from './theme'

/** Style properties that components lay over their own. Some are the web's, and the components turn them into drawing. */
type Style = Record<string, string | number | undefined>

const primary = () => getColorByTheme('primary')

const picture = (url: string, size: 'contain' | 'cover'): Style => ({
  backgroundImage: `url(${url})`,
  backgroundSize: size,
  backgroundPosition: 'center',
  backgroundRepeat: 'no-repeat',
})

export const getTextStyleByTheme = (role?: ColorRole | '') => ({ color: getColorByTheme(role || 'primary') })

export const getTintIconStyleByTheme = (tint = primary()) => ({ tintColor: tint })

/** An outlined button or tag. */
export const getGhostStyleByTheme = (alpha = 0, extra: Style = {}): Style => ({
  borderColor: primary(),
  color: primary(),
  backgroundColor: hexToRgba(primary() ?? '', alpha),
  ...extra,
})

/** Lets the page's background picture show through, which only the simplicity look has. */
export const getSimplicityBackgroundStyleByTheme = (extra: Style = {}): Style =>
  isSimplicityTheme() ? { backgroundColor: 'transparent', ...extra } : { ...extra }
export const getSimplicityStyleByTheme = () => getSimplicityBackgroundStyleByTheme()
export const getSimplicityModalTransparentBackgroundStyle = getSimplicityBackgroundStyleByTheme

export function getBackgroundStyleByTheme(extra: Style = {}): Style {
  if (!isSimplicityTheme()) return { ...extra }
  const url = getBackgroundImageByTheme()
  return url ? picture(url, 'cover') : { backgroundColor: '#fff' }
}

export const getbackgroundImageStyle = (url: string): Style => ({
  display: 'flex',
  ...picture(url, 'contain'),
})

/** Paints an icon of one colour in another. */
export function getIconStyleByTheme(url: string, mode = 'mask', backgroundColor = primary()): Style {
  if (mode === 'background') return { ...getbackgroundImageStyle(url), backgroundColor }
  if (mode !== 'mask') return {}
  const mask = { size: 'contain', image: `url(${url})`, position: 'center', repeat: 'no-repeat' }
  const properties = Object.entries(mask).flatMap(([name, value]) => [
    [`-webkit-mask-${name}`, value],
    [`mask-${name}`, value],
  ])
  return { display: 'flex', backgroundColor, ...Object.fromEntries(properties) }
}

function fillOf(
  colorType: string | undefined,
  from: string | undefined,
  to: string | undefined,
  direction?: string,
) {
  if (colorType !== 'gradient' || !from || !to) return { backgroundColor: from }
  const angle = direction === 'horizontal' ? 90 : 180
  return { background: `linear-gradient(${angle}deg, ${from} 0%, ${to} 100%)` }
}

export function getButtonStyleByTheme(type: 'primary' | 'default' | 'text', disabled = false): Style {
  const theme = getTheme()
  const mode = theme?.styleMode
  if (!theme || (mode !== ThemeStyleModeConfig.Classic && mode !== ThemeStyleModeConfig.Simplicity)) return {}
  const { colorType, gradient } = theme.button ?? {}
  const from = gradient?.from ?? primary()
  const accent = mode === ThemeStyleModeConfig.Simplicity ? '#000' : from
  const shape = { borderRadius: 25, borderWidth: 1, borderStyle: 'solid' }
  if (type === 'text')
    return {
      ...shape,
      borderColor: disabled ? '#E3E3E3' : primary(),
      color: disabled ? '#999' : primary(),
      backgroundColor: 'transparent',
    }
  if (type === 'default')
    return { ...shape, color: accent, borderColor: accent, backgroundColor: 'transparent' }
  return {
    ...shape,
    ...fillOf(colorType, from, gradient?.to ?? from, gradient?.direction),
    ...(disabled && { opacity: 0.5 }),
    color: mode === ThemeStyleModeConfig.Simplicity ? '#000' : '#fff',
    borderColor: accent,
  }
}
