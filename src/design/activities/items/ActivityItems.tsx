import { View } from 'react-native'

import type { AreaStyle } from '@/components/frames/Area'
import { Columns } from '@/components/lists/Columns'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { scaled, useWindow } from '@/platform/window'
import type { MallActivityDetail } from '@/store/records/mallActivity'

import { ActivityCard } from './ActivityCard'
import { CardLayoutEnum, type CardSettings } from './itemSettings'
import { TextLeftItem } from './TextLeftItem'

interface Props {
  activities: MallActivityDetail[]
  layout?: CardLayoutEnum
  card?: CardSettings
  /** Of the block: its side paddings count here. */
  style?: AreaStyle
  /** Cards keep a distance from what stands above. */
  hasTopSpace: boolean
}

const GAP = 18

/** The activities of a block, in its layout. */
export function ActivityItems({ activities, layout = CardLayoutEnum.Card, card, style, hasTopSpace }: Props) {
  const look = useLook()
  const { width } = useWindow()
  const sides = {
    paddingLeft: scaled(style?.paddingLeft ?? 0, width),
    paddingRight: scaled(style?.paddingRight ?? 0, width),
  }
  // An operator can pick an activity twice.
  const items = drawRows(activities, (activity, index) =>
    layout === CardLayoutEnum.TextLeftImageRight ? (
      <TextLeftItem key={`${index} ${activity.id}`} activity={activity} />
    ) : (
      <View
        key={`${index} ${activity.id}`}
        style={layout === CardLayoutEnum.ScrollX ? look.inStrip : look.inColumn}
      >
        <ActivityCard activity={activity} layout={layout} card={card} />
      </View>
    ),
  )

  if (layout === CardLayoutEnum.TextLeftImageRight) return <View style={sides}>{items}</View>
  return (
    <View style={hasTopSpace && look.topSpace}>
      {layout === CardLayoutEnum.ScrollX ? (
        <ScrollArea horizontal contentContainerStyle={[look.strip, sides]}>
          {items}
        </ScrollArea>
      ) : (
        <View style={sides}>
          <Columns count={layout === CardLayoutEnum.LineOfTwo ? 2 : 1} gap={GAP}>
            {items}
          </Columns>
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  topSpace: { paddingTop: 24 },
  strip: { columnGap: GAP },
  inStrip: { width: 540 },
  inColumn: { flexGrow: 1 },
})
