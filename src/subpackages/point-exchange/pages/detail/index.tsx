import { Text, View } from 'react-native'

import { formatPrice } from '@/common/pure/prices'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { LongList } from '@/components/lists/LongList'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { LoadFailure } from '@/components/states/LoadFailure'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { type ExchangedCoupon, getExchangeCouponRecord } from '@/services/points/pointExchange'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

const numberAndSign = (number: number | null, unit = '') =>
  number == null ? '' : `${number < 0 ? '-' : '+'}${unit}${Math.abs(number)}`

/** The member's gift money, and the exchanges that it came from. */
function PointExchangeDetails() {
  const look = useLook()
  const { data, loading, failed, error, reload } = useLoad(
    useLoginNeeded() && (async () => (await getExchangeCouponRecord()).data ?? {}),
    [],
    requestErrorHandler,
  )
  useLoadingIndicator(loading)
  const rows = data?.exchangeCouponVos ?? []
  if (failed) return <LoadFailure error={error} onRetry={reload} />
  return (
    <>
      <View style={look.top}>
        <BackgroundImage src={getImageUrlByGlobal('point-exchange-details-top.png')} />
        <Text style={look.amount}>{data ? formatPrice(data.amountCount ?? 0) : ' '}</Text>
        <Text style={look.caption}>当前电子礼金 (元)</Text>
      </View>
      <View style={look.records}>
        <Text role="heading" style={look.title}>
          积分兑换明细
        </Text>
        <LongList
          rows={rows}
          keyOf={(_, index) => index}
          renderRow={(record) => <ExchangeRow record={record} />}
          footer={data && !rows.length ? <Text style={look.empty}>暂无积分兑换记录</Text> : undefined}
        />
      </View>
    </>
  )
}

function ExchangeRow({ record }: { record: ExchangedCoupon }) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const subsiteName = useStore((state) => state.subsite.entity?.subsiteName)
  return (
    <View style={look.row}>
      <Text style={look.hint}>
        {[isSimple && subsiteName, record.exchangeTime].filter(Boolean).join('  ')}
      </Text>
      <View style={look.line}>
        <Text style={look.figure}>{numberAndSign(record.couponBalance, '¥')}</Text>
        <Text numberOfLines={1} style={look.name}>
          {record.couponName}
        </Text>
        <Text style={[look.figure, Number(record.changeCent) >= 0 && { color: primary }]}>
          {numberAndSign(record.changeCent)}
        </Text>
      </View>
      {!!record.couponDate && <Text style={look.hint}>有效期至{record.couponDate}</Text>}
    </View>
  )
}

const useLook = createLook(
  {
    top: {
      minHeight: 300,
      margin: 32,
      padding: 40,
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: 24,
      backgroundColor: '#1d4a38',
    },
    amount: { fontSize: 72, fontWeight: 600, color: '#fff' },
    caption: { fontSize: 24, color: '#fff' },
    records: { flex: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: '#fff' },
    title: { padding: 32, paddingBottom: 8, fontSize: 30, fontWeight: 600, color: '#000' },
    row: { marginHorizontal: 32, paddingVertical: 24, gap: 8, borderBottomWidth: 1, borderColor: '#eee' },
    line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    figure: { fontSize: 32, fontWeight: 600, color: '#000000' },
    name: { flex: 1, fontSize: 26, color: '#333' },
    hint: { fontSize: 22, color: '#999' },
    empty: { paddingVertical: 160, textAlign: 'center', fontSize: 28, color: '#767676' },
  },
  { records: { backgroundColor: 'transparent' } },
)

export default withBasicPage()(
  withBasicTheme({
    navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
    page: { enableBackgroundImage: true },
  })(PointExchangeDetails),
)
