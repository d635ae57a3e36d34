import type { ComponentType } from 'react'

import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

const clear = {
  navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
  page: { enableBackgroundImage: true },
}

export const withCreditingFrame = (Page: ComponentType, { hasClearBar = false } = {}) =>
  withBasicPage([Disabled.Share, Disabled.ShareTimeline])(withBasicTheme(hasClearBar ? clear : {})(Page))
