import type { ComponentType } from 'react'

import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

/** The frame of a page that fills the screen, and scrolls and refreshes by itself. A white page has a white bar. */
export const withPointsFrame = (Page: ComponentType, disabled: Disabled[] = [], { isWhite = false } = {}) =>
  withBasicPage(disabled)(withBasicTheme({ page: { enableBackgroundImage: !isWhite } })(Page))
