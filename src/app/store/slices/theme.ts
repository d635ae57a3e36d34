import { createSlice, saves } from '../slice'

export type ColorRole = 'primary' | 'secondary'

/** The operator's look. Any part of it can be missing in what was stored or served. */
export interface Theme {
  color?: Partial<Record<ColorRole, string>>
  styleMode?: 0 | 1
  button?: {
    colorType?: 'pure' | 'gradient'
    gradient?: { from: string; to: string; direction: string }
  }
  pageBackground?: { backgroundImage?: string }
}

export const THEME_SAVE = 'theme/save'

export const theme = createSlice<{ entity?: Theme }>({}, { [THEME_SAVE]: saves('entity') })
