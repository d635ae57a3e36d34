import { Disabled } from '@/page-shell/disabled'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

import { OrderManageDepositMain } from '../../deposit/OrderManageDepositMain'

function DepositOrderList() {
  useLoginNeeded()
  return <OrderManageDepositMain />
}

export default withBasicPage([Disabled.Share])(
  withBasicTheme({ navigatorBar: {}, support: false })(DepositOrderList),
)
