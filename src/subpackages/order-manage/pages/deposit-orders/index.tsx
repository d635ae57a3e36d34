import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

import { OrderManageDepositMain } from '../../deposit/OrderManageDepositMain'

const DepositOrderList = () => <OrderManageDepositMain />

export default withBasicPage([
  Disabled.PullDownRefresh,
  Disabled.ReachBottom,
  Disabled.Share,
  Disabled.Support,
])(withBasicTheme({ navigatorBar: {}, support: false })(DepositOrderList))
