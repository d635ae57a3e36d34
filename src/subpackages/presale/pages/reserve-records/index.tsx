import { useState } from 'react'
import { Text, View } from 'react-native'

import { dateFormat, mallTime } from '@/common/pure/dates'
import { maskMobile } from '@/common/pure/texts'
import { usePagedList } from '@/components/hooks/usePagedList'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { getReserveRecords } from '@/services/promotions/presale'
import { requestErrorHandler } from '@/session/requestErrorHandler'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/presale/pages/reserve-records/index': { goodsId?: Id; activityId?: Id }
  }
}

/** An answer without a list says nothing about the numbers that are shown: they stay, and nobody is told. */
const noList = new Error('The answer holds no list')

/** Makes public who has reserved and bought presale goods. */
function ReserveRecords() {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const { goodsId = '', activityId = '' } = usePageQuery<'/subpackages/presale/pages/reserve-records/index'>()
  const [date, setDate] = useState('')

  async function loadPage(page: number) {
    const reserveDateTime = mallTime()
    const { data } = await getReserveRecords({ perPage: 30, page, goodsId, activityId, reserveDateTime })
    if (!data?.result && hasRows) throw noList
    const start = data?.result?.[0]?.buyStartDate
    if (data?.result) setDate(start ? dateFormat('YYYY年mm月dd日', start) : '')
    return data
  }
  const records = usePagedList(
    loadPage,
    [goodsId, activityId],
    (error) => error !== noList && requestErrorHandler(error, '接口错误'),
    { keep: true },
  )
  const hasRows: boolean = records.rows.length > 0

  return (
    <>
      <View style={[look.top, !isSimple && { backgroundColor: primary }]}>
        <Text style={[look.text, look.date]}>{date}</Text>
        <Text style={look.text}>预约抢购成功手机号公示</Text>
      </View>
      <View style={look.panel}>
        <Text role="heading" style={look.title}>
          会员手机号如下
        </Text>
        <PagedList
          list={records}
          columns={3}
          style={look.list}
          renderRow={({ mobile }) => (
            <View style={look.cell}>
              <Text style={look.mobile}>{maskMobile(mobile)}</Text>
            </View>
          )}
          empty={<Text style={look.empty}>暂无记录</Text>}
          bottom={<VorlinSupport />}
        />
      </View>
    </>
  )
}

const useLook = createLook(
  {
    top: {
      minHeight: 188,
      paddingBottom: 20,
      alignItems: 'center',
      justifyContent: 'center',
    },
    text: { fontSize: 28, lineHeight: 44, color: '#fff' },
    date: { minHeight: 52, fontSize: 36, lineHeight: 52, fontWeight: 700 },
    panel: {
      flex: 1,
      marginTop: -20,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: '#fff',
    },
    title: {
      paddingTop: 36,
      paddingBottom: 16,
      fontSize: 30,
      fontWeight: 500,
      color: '#333',
      textAlign: 'center',
    },
    list: { flex: 1 },
    cell: { height: 100, alignItems: 'center', justifyContent: 'center' },
    mobile: { fontSize: 28, color: '#666', fontVariant: ['tabular-nums'] },
    empty: { paddingTop: 160, fontSize: 28, color: '#767676', textAlign: 'center' },
  },
  { text: { color: '#000' } },
)

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(ReserveRecords))
