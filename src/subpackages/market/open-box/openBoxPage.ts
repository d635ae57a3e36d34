import type { ComponentType } from 'react'

import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

/** The frame of the game's three pages. */
export const openBoxPage = (Page: ComponentType) =>
  withBasicPage()(withBasicTheme({ navigatorBar: { share: false } })(Page))
