import { StyleSheet } from 'react-native'

import { PageType } from '@/common/enums/page'
import { Area, type AreaStyle } from '@/components/frames/Area'
import { drawRows } from '@/components/lists/drawRows'
import { followLink } from '@/design/shared/Linked'
import { openNote } from '@/features/content/openNote'
import { openProduct } from '@/features/goods/openProduct'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { describeSubsite } from '@/store/selectors'

import { trackBlockFunction, trackTitledBlock } from '../trackHomeBlock'
import {
  type CarouselCardSettings,
  type CarouselNoteItem,
  type CarouselTab,
  countItemsBefore,
} from './carousel'
import { CarouselCard } from './CarouselCard'
import { CarouselTags } from './CarouselTags'
import { type Rotation, useCarouselScroller } from './useCarouselScroller'

export interface StripSettings extends Rotation {
  card?: CarouselCardSettings
  style?: AreaStyle
  componentsTitle?: string
  pageType?: PageType
}

interface Props extends StripSettings {
  tabs: CarouselTab[]
  isPictureLayout?: boolean
}

const FUNCTION_NAME = '笔记推荐（小拱门）'

const trackDoor = (tagName: string, tapped: string, place: string) =>
  Sensors.track(SensorsEvent.OpendoorClick, {
    user_orgname: describeSubsite().name,
    door_tagname: tagName,
    door_notename: tapped,
    door_seq: place,
  })

function open({ type, id = '', contentType, productInfo, imageAdInfo }: CarouselNoteItem) {
  if (type === 'image') void followLink(imageAdInfo?.operator)
  else if (type === 'products') openProduct(productInfo?.productId, productInfo?.goodsId)
  else openNote(id, contentType)
}

/** The cards of all tabs in one row, beside the tabs' names. */
export function CarouselStrip({
  tabs,
  card = {},
  style = {},
  isPictureLayout = false,
  componentsTitle,
  pageType,
  ...rotation
}: Props) {
  const cards = tabs.flatMap(({ items }, tabIndex) => items.map((item) => ({ item, tabIndex })))
  const scroller = useCarouselScroller(cards.length, rotation)
  const activeIndex = cards[scroller.index]?.tabIndex ?? 0
  const hasTags = tabs.length !== 1 || !!tabs[0]?.name
  const { paddingLeft = 0 } = style

  function chooseTab(index: number) {
    scroller.scrollToItem(countItemsBefore(tabs, index))
    trackBlockFunction(FUNCTION_NAME, componentsTitle)
    trackDoor(tabs[index]?.name ?? '', 'tab切换', '')
  }

  function pressCard(item: CarouselNoteItem, index: number) {
    if (item.type === 'image' && !item.imageAdInfo?.operator) return
    open(item)
    trackBlockFunction(FUNCTION_NAME, componentsTitle)
    if (pageType === PageType.Home) trackTitledBlock(item.title ?? '', componentsTitle)
    trackDoor(tabs[activeIndex]?.name ?? '', item.title ?? '', `资源位${index + 1}`)
  }

  return (
    <Area
      style={{ ...style, paddingLeft: hasTags ? 0 : paddingLeft, paddingRight: 0 }}
      customStyles={styles.row}
    >
      {hasTags && (
        <CarouselTags
          tabs={tabs}
          activeIndex={activeIndex}
          indicator={card.type}
          paddingLeft={paddingLeft}
          onChoose={chooseTab}
        />
      )}
      <ScrollArea horizontal style={styles.strip} {...scroller.scrollProps}>
        {drawRows(cards, ({ item }, index) => (
          <CarouselCard
            key={[item.id, index].join('-')}
            item={item}
            card={card}
            isPictureLayout={isPictureLayout}
            onPress={() => pressCard(item, index)}
          />
        ))}
      </ScrollArea>
    </Area>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, strip: { flex: 1 } })
