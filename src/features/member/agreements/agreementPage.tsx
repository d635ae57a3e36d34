import type { ComponentType } from 'react'

import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

/** The frame of the pages that show one agreement. */
export const agreementPage = (Page: ComponentType) =>
  withBasicPage([Disabled.PullDownRefresh, Disabled.ReachBottom])(
    withBasicTheme({
      navigatorBar: { customStyle: { backgroundColor: '#fff' } },
      page: { disableScroll: true },
    })(Page),
  )
