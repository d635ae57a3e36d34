import { StyleSheet } from 'react-native'

import { Area, type AreaStyle } from '@/components/frames/Area'
import { useChannelEvent } from '@/components/hooks/useChannelEvent'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { StickyScrollViewItem } from '@/components/lists/StickyScrollViewItem'
import { AspectRatioBackgroundImage } from '@/components/pictures/AspectRatioBackgroundImage'
import { LoadFailure } from '@/components/states/LoadFailure'
import { PartFailure } from '@/components/states/PartFailure'
import type { PageProps } from '@/design/engine/tree'
import { MallActivityTagBar } from '@/features/activities/MallActivityTagBar'
import type { Id } from '@/services/client'
import { Events } from '@/store/events'

import { ActivityItems } from '../items/ActivityItems'
import { CardLayoutEnum, type CardSettings } from '../items/itemSettings'
import { ActivityCalendar } from './ActivityCalendar'
import { useTaggedActivities } from './useTaggedActivities'

export enum MallActivityListMode {
  Ordinary,
  /** Page after page, as the member scrolls. */
  Waterfall,
}

export enum MallActivityListLayout {
  Card,
  OneRowTwoColumns,
  LateralScroll,
  RightImage,
}

const cardLayouts: Record<MallActivityListLayout, CardLayoutEnum> = {
  [MallActivityListLayout.Card]: CardLayoutEnum.Card,
  [MallActivityListLayout.OneRowTwoColumns]: CardLayoutEnum.LineOfTwo,
  [MallActivityListLayout.LateralScroll]: CardLayoutEnum.ScrollX,
  [MallActivityListLayout.RightImage]: CardLayoutEnum.TextLeftImageRight,
}

interface Props extends PageProps {
  /** The tag bar. With the type "appoint" it offers only its own `tags`. */
  label?: { type?: string; tags?: { id: Id }[] | null; show?: boolean | null }
  mode?: MallActivityListMode
  /** The length of an ordinary list. */
  count?: number
  forcedDisplay?: boolean
  layout?: MallActivityListLayout
  /** The shortcut cards above the list: "calendar", "my-activity". */
  controller?: string[] | null
  style?: AreaStyle
  card?: CardSettings
}

/** The activities of the current mall, by tag. */
export default function MallActivityList(props: Props) {
  const { label, mode, count, forcedDisplay = false, layout = MallActivityListLayout.Card } = props
  const { controller, style, card, event } = props
  const { primary } = useThemeTones()
  const isEndless = mode === MallActivityListMode.Waterfall
  const { tags, tagId, activities, retryInfos, failure, pickTag, loadMore } = useTaggedActivities({
    appointedIds: label?.type === 'appoint' ? (label.tags ?? []).map(({ id }) => id).join(',') : undefined,
    perPage: mode === MallActivityListMode.Ordinary ? count : 10,
    forcedDisplay,
  })
  useChannelEvent(event, Events.PageScrollToLower, () => isEndless && loadMore())

  return (
    <Area style={{ ...style, backgroundImage: undefined, paddingLeft: 0, paddingRight: 0 }}>
      <AspectRatioBackgroundImage src={style?.backgroundImage} />
      <ActivityCalendar type="MallActivityList" controller={controller} />
      {label?.show !== false && (
        // The bar of a short list would stay over the blocks that follow it.
        <StickyScrollViewItem stickyEnabled={isEndless}>
          <MallActivityTagBar tags={tags} currentId={tagId} color={primary} onPick={pickTag} />
        </StickyScrollViewItem>
      )}
      {retryInfos && <PartFailure text="报名信息加载失败" onRetry={retryInfos} />}
      <ActivityItems
        activities={activities}
        layout={cardLayouts[layout]}
        card={card}
        style={style}
        hasTopSpace
      />
      {failure && <LoadFailure {...failure} style={styles.failure} />}
    </Area>
  )
}

const styles = StyleSheet.create({ failure: { paddingVertical: 32 } })
