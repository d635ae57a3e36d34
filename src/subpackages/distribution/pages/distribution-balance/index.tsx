import { Text, View } from 'react-native'

import { formatPrice } from '@/common/pure/prices'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { LongList } from '@/components/lists/LongList'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { type BalanceRecord, getCommissionWithdrawalRecords } from '@/services/distribution/distribution'
import { getImageUrlByGlobal } from '@/store/theme'

import { asMemberPage } from '../../asMemberPage'

/** What has come into the commission account, and what has left it. */
function DistributionBalance() {
  const records = useLoad(async () => (await getCommissionWithdrawalRecords()).data ?? [], [], '请求失败')
  useLoadingIndicator(records.loading)

  if (records.failed) return <LoadFailure error={records.error} onRetry={records.reload} />
  if (!records.data) return null
  if (records.data.length === 0)
    return <Empty picture={getImageUrlByGlobal('empty_ invoice.png')} label="还没有记录" />
  return <LongList rows={records.data} renderRow={(record) => <BalanceRow record={record} />} />
}

function BalanceRow({ record: { remark, createTime, amount } }: { record: BalanceRecord }) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const isIncome = Number(amount) > 0
  return (
    <View style={look.row}>
      <View style={look.texts}>
        <Text numberOfLines={2} style={look.remark}>
          {remark}
        </Text>
        <Text style={look.time}>{createTime}</Text>
      </View>
      <Text
        style={[look.amount, isIncome && { color }]}
      >{`${isIncome ? '+' : ''}${formatPrice(amount ?? 0)}`}</Text>
    </View>
  )
}

const useLook = createLook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 24,
    paddingVertical: 28,
    paddingHorizontal: 32,
    borderBottomWidth: 1,
    borderColor: '#edeeee',
    backgroundColor: '#fff',
  },
  texts: { flexShrink: 1, maxWidth: 500, gap: 8 },
  remark: { fontSize: 28, color: '#000' },
  time: { fontSize: 22, color: '#999999' },
  amount: { fontSize: 28, fontWeight: 500, color: '#000' },
})

export default asMemberPage(DistributionBalance)
