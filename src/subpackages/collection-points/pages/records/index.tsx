import type { ComponentProps } from 'react'
import { Text, View } from 'react-native'

import { dateFormat } from '@/common/pure/dates'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { PartFailure } from '@/components/states/PartFailure'
import { Fact } from '@/components/texts/Fact'
import { Disabled } from '@/page-shell/disabled'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import {
  type CollectionPointDetail,
  getMineCollectionPointsCount,
  getMineCollectionPointsDetails,
} from '@/services/campaigns/collectionPoint'
import type { Id } from '@/services/client'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { getImageUrlByGlobal } from '@/store/theme'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/collection-points/pages/records/index': { id: Id }
  }
}

/** How the member has earned and spent the points of one activity. */
function CollectionPointRecord() {
  const look = useLook()
  const { id = '' } = usePageQuery<'/subpackages/collection-points/pages/records/index'>()
  const isMember = useLoginNeeded()
  const count = useLoad(isMember && (async () => (await getMineCollectionPointsCount(id)).data), [id])
  const records = usePagedList(
    isMember && (async (page) => (await getMineCollectionPointsDetails({ id, page, perPage: 10 })).data),
    [id],
    requestErrorHandler,
  )
  useLoadingIndicator(records.loading)

  return (
    <View style={look.page}>
      {count.failed && <PartFailure text="点数加载失败" onRetry={count.reload} />}
      {count.data && (
        <View style={look.header}>
          <Text style={look.available}>{count.data.availableCount ?? 0}</Text>
          <Text style={look.caption}>可用点数</Text>
        </View>
      )}
      <PagedList
        list={records}
        keyOf={(record) => record.id}
        renderRow={(record) => <RecordCard {...record} />}
        placeholder={<View />}
        empty={
          <Empty picture={getImageUrlByGlobal('market/payment-reward/icon-empty.png')} label="暂无集点记录" />
        }
        bottom={<VorlinSupport />}
        onRefresh={undefined}
      />
    </View>
  )
}

function RecordCard({ createTime, count, subsiteName, orderNo, amount, rewardName }: CollectionPointDetail) {
  const look = useLook()
  const change = count ?? 0
  return (
    <View style={look.card}>
      <Text style={look.time}>{dateFormat('YYYY.mm.dd HH:MM', createTime)}</Text>
      <View style={look.body}>
        <View style={look.details}>
          <Detail label="类型">{change < 0 ? '兑换奖品' : '消费集点'}</Detail>
          <Detail label="奖品">{rewardName}</Detail>
          <Detail label="门店">{subsiteName}</Detail>
          <Detail label="订单号">{orderNo}</Detail>
          <Detail label="消费金额">{amount != null && `${amount}元`}</Detail>
        </View>
        <Text style={[look.count, change > 0 && look.earned]}>{change > 0 ? `+${change}` : count}</Text>
      </View>
    </View>
  )
}

const Detail = (fact: ComponentProps<typeof Fact>) => <Fact {...fact} valueStyle={{ color: '#ccc' }} />

const useLook = createLook({
  page: { flex: 1, backgroundColor: '#f6f6f6' },
  header: {
    padding: 32,
    flexDirection: 'row',
    alignItems: 'baseline',
    columnGap: 12,
    backgroundColor: '#fff',
  },
  available: { fontSize: 56, fontWeight: 700, color: '#333' },
  caption: { fontSize: 26, color: '#666' },
  card: { marginTop: 20, paddingHorizontal: 32, backgroundColor: '#fff' },
  time: { fontSize: 26, lineHeight: 84, color: '#333' },
  body: {
    paddingVertical: 24,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 24,
    borderTopWidth: 1,
    borderTopColor: '#e3e3e3',
  },
  details: { flex: 1, rowGap: 8 },
  count: { fontSize: 44, fontWeight: 700, color: '#333' },
  earned: { color: '#e0661b' },
})

export default withBasicPage([Disabled.Share])(CollectionPointRecord)
