import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'

export const withHelpPage = withBasicPage([Disabled.Share])
