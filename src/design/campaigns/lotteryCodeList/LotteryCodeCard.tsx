import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import { ActivitiesExecuteStatus as Status, LotteryStatus } from '@/common/enums/game'
import { dateFormat } from '@/common/pure/dates'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import type { ListedLotteryCodeActivity } from '@/services/games/lottery'

interface Props {
  activity: ListedLotteryCodeActivity
  isWide: boolean
  style: StyleProp<ViewStyle>
}

/** Where the draw stands, and the next moment that matters. */
function describeStage(activity: ListedLotteryCodeActivity) {
  const { executeStatus, lotteryStatus, startTimeStamp, drawTimeStamp } = activity
  const at = (moment: number | null | undefined, what: string) =>
    moment ? `${dateFormat('m月d日 HH:MM', moment)} ${what}` : ''
  const draw = at(drawTimeStamp, '开奖')
  if (lotteryStatus === LotteryStatus.Rewarded) return { label: '已开奖', time: draw, isOver: true }
  if (executeStatus === Status.NotStarted) return { label: '未开始', time: at(startTimeStamp, '开始') }
  if (executeStatus === Status.Started) return { label: '进行中', time: draw }
  return { label: '待开奖', time: draw, isOver: true }
}

export function LotteryCodeCard({ activity, isWide, style }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const { id, name, reward } = activity
  const { label, time, isOver } = describeStage(activity)
  return (
    <Pressable
      role="link"
      style={[look.card, style]}
      onPress={() => navigateToNamed(OperatorType.Navigate, { target: 'lotteryCode', id, name })}
    >
      <View style={[look.picture, isWide && look.widePicture]}>
        <Cover src={reward?.picture?.url} style={StyleSheet.absoluteFill} />
        <Text style={[look.stage, !isOver && { backgroundColor: primary }]}>{label}</Text>
      </View>
      <View style={look.texts}>
        <Text numberOfLines={2} style={look.name}>
          {name}
        </Text>
        {!!reward?.name && (
          <Text numberOfLines={1} style={look.line}>
            奖品：{reward.name}
          </Text>
        )}
        {!!time && <Text style={look.line}>{time}</Text>}
      </View>
    </Pressable>
  )
}

const useLook = createLook({
  card: { overflow: 'hidden', backgroundColor: '#fff' },
  picture: { aspectRatio: 1, alignItems: 'flex-start', backgroundColor: '#f6f6f6' },
  widePicture: { aspectRatio: 1.5 },
  stage: {
    paddingHorizontal: 16,
    overflow: 'hidden',
    borderBottomRightRadius: 16,
    fontSize: 22,
    lineHeight: 40,
    color: '#fff',
    backgroundColor: '#999',
  },
  texts: { padding: 20, rowGap: 6 },
  name: { fontSize: 28, lineHeight: 40, fontWeight: '500', color: '#000' },
  line: { fontSize: 22, lineHeight: 32, color: '#999' },
})
