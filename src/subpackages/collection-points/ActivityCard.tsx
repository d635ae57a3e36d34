import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Text, View } from 'react-native'

import { dateFormat } from '@/common/pure/dates'
import type { Load } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Dots } from '@/components/swiper/Dots'
import { Swiper } from '@/components/swiper/Swiper'
import type { CollectionPointActivity, CollectionPointCount } from '@/services/campaigns/collectionPoint'

import { type getPageConfig, getPoints, limitsText, participatorsText, ruleWords } from './stampCard'

type Pictures = ReturnType<typeof getPageConfig>

interface Props {
  detail: CollectionPointActivity
  count: Load<CollectionPointCount>
  pictures: Pictures
}

/** How points are earned, and the member's stamps. */
export function ActivityCard({ detail, count, pictures }: Props) {
  const look = useLook()
  const { timesRule, startTime, endTime } = detail
  const [participators, limits] = [participatorsText(detail), limitsText(detail)]
  const period = [startTime, endTime].map((time) => dateFormat('YYYY.mm.dd HH:MM', time)).join(' - ')
  return (
    <LinearGradient colors={['#fff1d6', '#fffdf8']} style={look.card}>
      <View style={look.head}>
        <View style={look.earning}>
          {timesRule && (
            <Text style={look.rule}>
              {ruleWords[timesRule.type]}
              <Text style={look.figure}>{timesRule.conditionValue}</Text>
              元，可集1点
            </Text>
          )}
          {!!participators && <Text style={look.line}>{participators}</Text>}
        </View>
        <View style={look.count}>
          <Text style={look.line}>集点数</Text>
          <Text style={look.figure}>{count.data ? (count.data.totalCount ?? 0) : ' '}</Text>
        </View>
      </View>
      {count.failed && <LoadFailure error={count.error} onRetry={count.reload} style={look.failure} />}
      <Stamps pages={getPoints(count.data)} pictures={pictures} />
      <Text style={look.line}>活动时间：{period}</Text>
      {!!limits && <Text style={look.line}>{limits}</Text>}
    </LinearGradient>
  )
}

function Stamps({ pages, pictures }: { pages: boolean[][]; pictures: Pictures }) {
  const look = useLook()
  const [indicatorIndex, setIndicatorIndex] = useState(0)
  if (!pages[0]) return null
  return (
    <View style={look.stamps}>
      <Swiper
        current={indicatorIndex}
        style={pages[0].length > 5 ? look.twoRows : look.oneRow}
        onChange={({ detail }) => setIndicatorIndex(detail.current)}
      >
        {pages.map((slots, page) => (
          <View
            key={page}
            accessible
            role="img"
            aria-label={`集点卡第${page + 1}页，已集${slots.filter(Boolean).length}点，共${slots.length}格`}
            style={look.slots}
          >
            {slots.map((isStamped, slot) => (
              <ImagePlus
                key={slot}
                src={isStamped ? pictures.collectedPicture : pictures.unCollectedPicture}
                style={look.slot}
              />
            ))}
          </View>
        ))}
      </Swiper>
      {pages.length > 1 && (
        <Dots
          count={pages.length}
          current={indicatorIndex}
          style={look.dots}
          dot={look.dot}
          currentDot={look.currentDot}
        />
      )}
    </View>
  )
}

const useLook = createLook({
  card: { marginHorizontal: 24, padding: 32, borderRadius: 24, rowGap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 24 },
  earning: { flex: 1, rowGap: 4 },
  rule: { fontSize: 30, fontWeight: 500, color: '#5b3a12' },
  figure: { fontSize: 44, fontWeight: 700, color: '#e0661b' },
  count: { paddingLeft: 28, alignItems: 'center', borderLeftWidth: 1, borderLeftColor: '#e8d3ab' },
  line: { fontSize: 22, lineHeight: 34, color: '#8d7650' },
  failure: { paddingTop: 24, paddingBottom: 24 },
  stamps: { marginVertical: 24 },
  oneRow: { height: 108 },
  twoRows: { height: 240 },
  slots: {
    width: 636,
    height: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    gap: 23,
  },
  slot: { width: 108, height: 108 },
  dots: { marginTop: 20, columnGap: 12 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: '#e8d3ab' },
  currentDot: { backgroundColor: '#e0661b' },
})
