import { useRef } from 'react'

import { OrderManageActivityMain } from '@/features/activities/orders/OrderManageActivityMain'
import { Disabled } from '@/page-shell/disabled'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'

import { useOrdersChanged } from '../../useOrdersChanged'

function ActivityOrderPage() {
  useLoginNeeded()
  const { status } = usePageQuery()
  const orders = useRef<{ onRefresh: () => unknown }>(null)
  useOrdersChanged(() => orders.current?.onRefresh())
  return <OrderManageActivityMain ref={orders} status={status === 'REFUND' ? status : undefined} />
}

export default withBasicPage([Disabled.Share])(
  withBasicTheme({ navigatorBar: {}, support: false })(ActivityOrderPage),
)
