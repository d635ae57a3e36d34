import type { ComponentType } from 'react'

import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

export const withGamePage = (Page: ComponentType) =>
  withBasicPage([Disabled.Share])(withBasicTheme({ navigatorBar: {} })(Page))
