import { View } from 'react-native'

import { Area, type AreaStyle } from '@/components/frames/Area'
import { useLoad } from '@/components/hooks/useLoad'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { PartFailure } from '@/components/states/PartFailure'
import { joinIds } from '@/design/shared/shelf/settings'
import { scaled, useWindow } from '@/platform/window'
import type { Id } from '@/services/client'
import { getLotteryCodeList } from '@/services/games/lottery'

import { LotteryCodeCard } from './LotteryCodeCard'

export enum LotteryCodeListLayout {
  Card,
  Double,
}

/** Lengths are design pixels. */
interface Props {
  entities?: { id?: Id }[]
  layout?: LotteryCodeListLayout
  style?: AreaStyle
  containerStyle?: { border?: string; borderRadius?: number; boxShadow?: string }
}

const GAP = 18

/** The left padding counts for both sides. */
function getCardWidth(layout: LotteryCodeListLayout, paddingLeft = 0) {
  const room = 750 - 2 * paddingLeft
  return layout === LotteryCodeListLayout.Card ? room : (room - GAP) / 2
}

/** Prize draws for which members collect codes. */
export default function LotteryCodeList({
  entities,
  layout = LotteryCodeListLayout.Card,
  style,
  containerStyle,
}: Props) {
  const look = useLook()
  const { width } = useWindow()
  const ids = joinIds(entities, 'id')
  const activities = useLoad(!!ids && (async () => (await getLotteryCodeList(ids)).data), [ids])

  const frame = {
    width: scaled(getCardWidth(layout, style?.paddingLeft), width),
    borderRadius: scaled(containerStyle?.borderRadius || 0, width),
    borderWidth: containerStyle?.border === 'none' ? 0 : 1,
    borderColor: '#e3e3e3',
    boxShadow: containerStyle?.boxShadow,
  }
  return (
    <Area style={style}>
      <View style={look.cards}>
        {activities.failed && <PartFailure onRetry={activities.reload} />}
        {drawRows(activities.data, (activity) => (
          <LotteryCodeCard
            key={activity.id}
            activity={activity}
            isWide={layout === LotteryCodeListLayout.Card}
            style={frame}
          />
        ))}
      </View>
    </Area>
  )
}

const useLook = createLook({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: GAP },
})
