import type { ComponentType } from 'react'

import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

/** The frame of the game's three pages. */
export const openBoxPage = (Page: ComponentType) =>
  withBasicPage([Disabled.PullDownRefresh, Disabled.Support])(
    withBasicTheme({ navigatorBar: {}, page: { disableScroll: true } })(Page),
  )
