import type { ThemeStyleModeConfig } from '@/common/enums/setting'

import { defineSlice, saves } from '../slice'

export type ColorRole = 'primary' | 'secondary'

/** The operator's look. Any part of it can be missing in what was stored or served. */
export interface Theme {
  color?: Partial<Record<ColorRole, string>>
  styleMode?: ThemeStyleModeConfig
  button?: {
    colorType?: 'pure' | 'gradient'
    gradient?: { from?: string; to?: string; direction?: string }
  }
  pageBackground?: { backgroundImage?: string }
}

interface State {
  entity?: Theme
}

const initial: State = {}

export const THEME_SAVE = 'theme/save'

export const theme = defineSlice(initial, { [THEME_SAVE]: saves('entity') })
