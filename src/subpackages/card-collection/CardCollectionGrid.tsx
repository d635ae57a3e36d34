import { Fragment } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { CardCollectionFormat, CardCollectionType } from '@/common/enums/cardCollection'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import type { CardCollection, CardPicture } from '@/services/campaigns/cardCollection'

import type { Piece } from './collection'

interface Props {
  detail: Pick<CardCollection, 'type' | 'format' | 'composited'>
  bigPicture?: CardPicture | null
  pieces: Piece[]
  style: StyleProp<ViewStyle>
}

/** The picture to complete, dark where the member still lacks it. */
export function CardCollectionGrid({
  detail: { type, format, composited },
  bigPicture,
  pieces,
  style,
}: Props) {
  const look = useLook()
  const side = format === CardCollectionFormat.FormatMix ? 2 : 3
  const at = (cells: number) => `${(cells * 100) / side}%` as const
  const isWhole = type === CardCollectionType.CardCollection
  const held = pieces.filter(({ ids }) => ids.length > 0).length
  const cellOf = (index: number) => ({
    top: at(Math.floor(index / side)),
    left: at(index % side),
    width: at(1),
    height: at(1),
  })
  return (
    <View
      accessible
      role="img"
      aria-label={composited ? '拼图已合成' : `拼图，已集齐${held}/${pieces.length}`}
      style={[look.square, style]}
    >
      <BackgroundImage src={bigPicture?.path ?? undefined} />
      {isWhole && !composited && <View style={[StyleSheet.absoluteFill, look.dark]} />}
      {!isWhole &&
        pieces.map(
          ({ id, ids }, index) => ids.length === 0 && <View key={id} style={[look.dark, cellOf(index)]} />,
        )}
      {!isWhole &&
        !composited &&
        Array.from({ length: side - 1 }, (_, index) => (
          <Fragment key={index}>
            <View style={[look.across, { top: at(index + 1) }]} />
            <View style={[look.down, { left: at(index + 1) }]} />
          </Fragment>
        ))}
    </View>
  )
}

const useLook = createLook({
  square: { width: 540, height: 540, borderRadius: 16, overflow: 'hidden', backgroundColor: '#fff' },
  dark: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  across: { position: 'absolute', left: 0, right: 0, height: 2, backgroundColor: '#fff' },
  down: { position: 'absolute', top: 0, bottom: 0, width: 2, backgroundColor: '#fff' },
})
