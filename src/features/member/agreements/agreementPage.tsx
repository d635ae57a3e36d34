import type { ComponentType } from 'react'

import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

/** The frame of the pages that show one agreement. */
export const agreementPage = (Page: ComponentType) =>
  withBasicPage()(withBasicTheme({ navigatorBar: { customStyle: { backgroundColor: '#fff' } } })(Page))
