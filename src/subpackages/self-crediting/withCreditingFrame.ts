import type { ComponentType } from 'react'

import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

const clearBar = { customOptions: { navigationBarBackgroundColor: 'transparent' } }

export const withCreditingFrame = (Page: ComponentType, { hasClearBar = false } = {}) =>
  withBasicPage([Disabled.Share, Disabled.ShareTimeline])(
    withBasicTheme({
      navigatorBar: hasClearBar ? clearBar : {},
      page: { enableBackgroundImage: hasClearBar },
      support: false,
    })(Page),
  )
