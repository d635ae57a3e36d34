import { useState } from 'react'
import { Pressable, Text } from 'react-native'

import { DepositOrdersStatus, DepositOrdersStatusTab } from '@/common/enums/order'
import { TopNavigationBar } from '@/components/bars/TopNavigationBar'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { NoOrders } from '@/features/orders/NoOrders'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { type DepositOrder, getMineDepositOrders } from '@/services/orders/depositOrder'

import { DepositGoods } from './DepositGoods'
import { depositStatusLabels } from './depositStatusLabels'

const tabs = [
  { status: DepositOrdersStatusTab.Payment, title: '待使用' },
  { status: DepositOrdersStatusTab.Used, title: '已完成' },
  { status: DepositOrdersStatusTab.Refund, title: '退款' },
  { status: DepositOrdersStatusTab.All, title: '全部' },
]

/** A member's deposit orders by status. They are only looked at here. */
export function OrderManageDepositMain() {
  const isLoggedIn = useIsLoggedIn()
  const [filter, setFilter] = useState(DepositOrdersStatusTab.All)
  const status = filter === DepositOrdersStatusTab.All ? undefined : filter
  const orders = usePagedList(
    isLoggedIn && (async (page) => (await getMineDepositOrders({ page, perPage: 20, status })).data),
    [status],
  )
  useLoadingIndicator(orders.loading)
  return (
    <>
      <TopNavigationBar tabs={tabs} status={filter} customBackgroundEnabled onItemClick={setFilter} />
      <PagedList
        key={filter}
        list={orders}
        keyOf={({ id }) => id}
        renderRow={(order) => <DepositCard order={order} />}
        placeholder={null}
        empty={<NoOrders />}
        bottom={<VorlinSupport />}
      />
    </>
  )
}

function DepositCard({ order: { id, status, subsite, items } }: { order: DepositOrder }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const color = status === DepositOrdersStatus.Payment ? primary : '#000'
  const url = pageUrl('/subpackages/order-manage/pages/deposit-order-info/index', { id })
  return (
    <Pressable role="link" style={look.card} onPress={() => appRouter.navigateTo({ url })}>
      <DepositGoods
        title={subsite?.name}
        aside={<Text style={[look.status, { color }]}>{depositStatusLabels[status ?? '']}</Text>}
        items={items}
        priceStyle={look.price}
      />
    </Pressable>
  )
}

const useLook = createLook(
  {
    card: { marginTop: 20, marginHorizontal: 24, padding: 24, borderRadius: 16, backgroundColor: '#fff' },
    status: { fontSize: 26 },
    price: { textAlign: 'right' },
  },
  { card: { marginHorizontal: 8, backgroundColor: 'transparent' } },
)
