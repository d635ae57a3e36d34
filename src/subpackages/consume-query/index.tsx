import { useRef, useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { TopNavigationBar } from '@/components/bars/TopNavigationBar'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import type { LongListRef } from '@/components/lists/LongList'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import type { ChosenRange } from '@/features/points/dates/chosenRange'
import { PointsInstruction } from '@/features/points/dates/PointsInstruction'
import { useAccountReady } from '@/features/points/useAccountReady'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import type { ConsumptionRecord } from '@/services/receipts/consumption'
import { getImageUrlByGlobal } from '@/store/theme'

import { ConsumeTitle } from './ConsumeTitle'
import { datePart, getTimeRange, type Tab, tabs, toPeriod } from './periods'
import { useConsumption } from './useConsumption'

/** What the member has spent in the mall, by period. */
function ConsumeQuery() {
  const look = useLook()
  const [currentTab, setCurrentTab] = useState<Tab>('CurrentMonth')
  const [{ period, label }, choose] = useState(() => ({ period: getTimeRange('CurrentMonth'), label: '' }))
  const [isOpen, setOpen] = useState(false)
  const list = useRef<LongListRef>(null)
  const isReady = useAccountReady()
  const { records, totalAmount } = useConsumption(period, isReady)

  function onNavigationBarClick(tab: Tab) {
    setCurrentTab(tab)
    if (tab === 'Custom') {
      list.current?.scrollToTop()
      setOpen(true)
    } else if (tab !== currentTab) choose({ period: getTimeRange(tab), label: '' })
  }

  const onConfirm = (range: ChosenRange) =>
    choose({ period: toPeriod(range), label: range === '全部' ? range : range[0] })

  const empty = <Text style={look.empty}>暂无消费明细</Text>
  return (
    <>
      <TopNavigationBar
        tabs={tabs}
        status={currentTab}
        enableRepeatTrigger
        customBackgroundEnabled
        onItemClick={onNavigationBarClick}
      />
      <View style={look.summary}>
        <Text style={look.total}>总计：{totalAmount}</Text>
        {label !== '' && (
          <Pressable role="button" style={look.range} onPress={() => setOpen(true)}>
            <Text style={look.fact}>{label}</Text>
            <Image
              source={getImageUrlByGlobal('icon%EF%BC%8F16%EF%BC%8FDropdown%402x.png')}
              accessibilityLabel=""
              style={look.arrow}
            />
          </Pressable>
        )}
      </View>
      <PagedList
        key={`${period.startTime} ${period.endTime}`}
        ref={list}
        list={records}
        renderRow={(record) => <Purchase record={record} />}
        header={isReady ? null : empty}
        placeholder={null}
        empty={empty}
        moreText="上拉加载更多"
        noMoreText="没有更多了"
        bottom={<VorlinSupport />}
      />
      <PointsInstruction isOpen={isOpen} onClose={() => setOpen(false)} onConfirm={onConfirm} />
    </>
  )
}

function Purchase({ record: { productName, price, data, location } }: { record: ConsumptionRecord }) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <View role="listitem" style={look.purchase}>
      <View style={look.line}>
        <ConsumeTitle key={productName} title={productName ?? ''} />
        {price != null && <Text style={[look.price, { color }]}>￥{price}</Text>}
      </View>
      <View style={look.line}>
        <Text style={look.fact}>{datePart(data)}</Text>
        <Text numberOfLines={1} style={[look.fact, look.location]}>
          {location}
        </Text>
      </View>
    </View>
  )
}

const useLook = createLook(
  {
    summary: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingVertical: 24,
      paddingHorizontal: 32,
    },
    total: { fontSize: 28, fontWeight: 'bold', color: '#333' },
    range: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    arrow: { width: 32, height: 32 },
    empty: { paddingTop: 240, fontSize: 28, color: '#767676', textAlign: 'center' },
    purchase: {
      gap: 12,
      paddingVertical: 24,
      paddingHorizontal: 32,
      borderBottomWidth: 1,
      borderColor: '#eee',
      backgroundColor: '#fff',
    },
    line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 24 },
    price: { fontSize: 30, lineHeight: 44, fontWeight: 'bold' },
    fact: { fontSize: 24, color: '#888' },
    location: { flex: 1, textAlign: 'right' },
  },
  { total: { color: '#999999' }, purchase: { backgroundColor: 'transparent' } },
)

export default withBasicPage()(
  withBasicTheme({
    navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
    page: { enableBackgroundImage: true },
  })(ConsumeQuery),
)
