import { Text, View } from 'react-native'

import { TransType } from '@/common/enums/member'
import { formatPrice } from '@/common/pure/prices'
import { usePagedList } from '@/components/hooks/usePagedList'
import { PagedListFoot } from '@/components/lists/PagedListFoot'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { type BalanceCouponItem, getBalanceCouponsItems } from '@/services/coupons/balanceCoupon'
import { getImageUrlByGlobal } from '@/store/theme'

import { describeTime } from '../../balanceTexts'
import { forMembers } from '../../forMembers'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/coupons-center/pages/balance-coupon-detail/index': { id: Id }
  }
}

/** What came into one balance coupon, and what was spent of it. */
function BalanceCouponDetail() {
  const { id } = usePageQuery<'/subpackages/coupons-center/pages/balance-coupon-detail/index'>()
  const items = usePagedList(
    async (page) => (id ? (await getBalanceCouponsItems({ id, page, perPage: 20 })).data : null),
    [id],
    '接口错误',
  )
  usePageHandlers({ onPullDownRefresh: items.onRefresh })
  return (
    <>
      {items.rows.map((item, index) => (
        <ItemRow key={index} item={item} />
      ))}
      <PagedListFoot
        list={items}
        noMoreText="没有更多数据了"
        empty={<Empty picture={getImageUrlByGlobal('empty-cart.png')} label="暂未查询到相关数据" />}
      />
    </>
  )
}

function ItemRow({ item }: { item: BalanceCouponItem }) {
  const look = useLook()
  const isDeposit = item.transType === TransType.In
  return (
    <View style={look.item}>
      <View style={look.line}>
        <Text style={[look.note, look.left]}>{item.subsiteName}</Text>
        <Text style={look.note}>{describeTime('YYYY.mm.dd HH:MM:SS', item.createTime)}</Text>
      </View>
      <View style={look.line}>
        <Text style={[look.kind, look.left]}>{isDeposit ? '存款' : '消费'}</Text>
        {item.transValue != null && (
          <Text style={[look.amount, isDeposit && look.deposit]}>
            {`${isDeposit ? '+' : '-'}${Math.abs(item.transValue)}`}
          </Text>
        )}
      </View>
      <View style={look.line}>
        <Text style={[look.note, look.left]}>{item.orderNo ? `订单号 ${item.orderNo}` : ''}</Text>
        {item.balance != null && <Text style={look.note}>{`余额￥${formatPrice(item.balance)}`}</Text>}
      </View>
    </View>
  )
}

const useLook = createLook(
  {
    item: {
      marginHorizontal: 32,
      paddingVertical: 28,
      gap: 10,
      borderBottomWidth: 1,
      borderColor: '#e3e3e3',
    },
    line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    left: { flex: 1 },
    note: { fontSize: 24, color: '#999' },
    kind: { fontSize: 30, color: '#111' },
    amount: { fontSize: 34, fontWeight: 600, color: '#000' },
    deposit: { color: '#007046' },
  },
  { item: { borderColor: '#000' } },
)

export default withBasicPage()(forMembers(BalanceCouponDetail))
