import { Fragment } from 'react'
import { Pressable, Text, View } from 'react-native'

import { dateFormat } from '@/common/pure/dates'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { LotteryCodeActivity } from '@/services/campaigns/lotteryCode'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  activity: LotteryCodeActivity
  onNavigateToRule: () => void
}

const stops = [
  ['startTimeStamp', '开始'],
  ['endTimeStamp', '结束'],
  ['drawTimeStamp', '公布结果'],
] as const

export function LotteryCodeTimeline({ activity, onNavigateToRule }: Props) {
  const look = useLook()
  return (
    <View style={look.block}>
      <View style={look.head}>
        <Text role="heading" style={look.title}>
          活动规则
        </Text>
        <Pressable role="link" hitSlop={12} style={look.row} onPress={onNavigateToRule}>
          <Text style={look.more}>查看详情</Text>
          <ImagePlus src={getImageUrlByGlobal('lottery-code/right.png')} style={look.arrow} />
        </Pressable>
      </View>
      <View style={look.row}>
        {stops.map(([moment, label], index) => (
          <Fragment key={moment}>
            {index > 0 && <View style={look.line} />}
            <View style={look.stop}>
              <Text style={look.day}>{dateFormat('m月d日', activity[moment])}</Text>
              <Text style={look.time}>
                {dateFormat('HH:MM', activity[moment])}
                {label}
              </Text>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  )
}

const useLook = createLook({
  block: { marginTop: 20, padding: 32, backgroundColor: '#fff' },
  head: { marginBottom: 28, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 32, fontWeight: 500, color: '#333' },
  row: { flexDirection: 'row', alignItems: 'center' },
  more: { fontSize: 24, color: '#999' },
  arrow: { width: 28, height: 28 },
  line: { flex: 1, height: 2, marginHorizontal: 12, backgroundColor: '#e3e3e3' },
  stop: { alignItems: 'center', rowGap: 10 },
  day: { fontSize: 28, fontWeight: 500, color: '#333' },
  time: {
    paddingHorizontal: 16,
    borderRadius: 20,
    overflow: 'hidden',
    fontSize: 22,
    lineHeight: 40,
    color: '#666',
    backgroundColor: '#f6f6f6',
  },
})
