import type { ComponentType } from 'react'

import { Disabled } from '@/page-shell/disabled'
import type { ThemeOptions } from '@/page-shell/ThemedFrame'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

/** The frame of the account's settings: they are nobody else's business, and scroll by themselves. */
export const settingsPage = (Page: ComponentType, theme?: ThemeOptions) =>
  withBasicPage([Disabled.Share])(withBasicTheme(theme)(Page))
