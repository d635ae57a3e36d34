import { StyleSheet } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { scaled, useWindow } from '@/platform/window'

import { Advert, type Advertised } from './Advert'
import { type ArrangementProps, USUAL_HEIGHT } from './arrangement'
import { CAPTION_PADDING, getBarHeight } from './captions'

const GAP = 16

/** Adverts in a row to scroll along, all as high as the first. */
export function Strip({ adverts, width, radius, onFollow }: ArrangementProps) {
  const screen = useWindow().width
  const height = adverts[0]?.height || USUAL_HEIGHT
  const widthOf = (advert: Advertised) =>
    advert.width && advert.height ? (advert.width / advert.height) * height : width
  const barHeight = getBarHeight(adverts, (advert) => widthOf(advert) - 2 * CAPTION_PADDING)
  return (
    <ScrollArea
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[
        styles.row,
        { gap: scaled(GAP, screen), minHeight: scaled(height + barHeight, screen) },
      ]}
    >
      {drawRows(adverts, (advert, index) => (
        <Advert
          key={index}
          advert={advert}
          width={widthOf(advert)}
          height={height}
          radius={radius}
          captionWidth="100%"
          onFollow={onFollow}
        />
      ))}
    </ScrollArea>
  )
}

const styles = StyleSheet.create({ row: { alignItems: 'stretch' } })
