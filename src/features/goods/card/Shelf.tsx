import type { ReactNode } from 'react'
import { View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { useWindow } from '@/platform/window'

import { calcStyles } from './calcStyles'
import { Card, type CardStyle } from './Card'
import { ProductListLayoutEnum } from './cardEnums'

export interface ShelfProps<Goods> {
  goods?: Goods[] | null
  layout?: ProductListLayoutEnum
  /** Of what the shelf stands in, left and right together, in points. */
  wrapperHorizontalPadding?: number
  appendCardStyle?: CardStyle | null
  /** Points that each card leaves free: 1 unless told otherwise. */
  slack?: number
  /** Of a card in the strip that scrolls sideways, in points, where it does not follow the window. */
  stripCardWidth?: number
  /** The first, third … card in one stack and the others in a second: a tall card leaves no gap beside it. */
  inTwoStacks?: boolean
  /** Stands after the last card, in a card of this width in points. */
  more?: { width: number; content: ReactNode }
}

/** Cards in one of the five layouts, whatever they show. */
export function Shelf<Goods>({
  goods,
  layout = ProductListLayoutEnum.Card,
  wrapperHorizontalPadding: padding,
  appendCardStyle,
  slack,
  stripCardWidth,
  inTwoStacks,
  more,
  children,
}: ShelfProps<Goods> & { children: (good: Goods, cardWidth?: number) => ReactNode }) {
  const { width: windowWidth } = useWindow()
  const { container, card } = calcStyles(layout, { windowWidth, padding, slack, stripCardWidth })
  const framed = drawRows(goods, (good, index) => (
    <Card key={index} {...appendCardStyle} customStyles={card}>
      {children(good, card?.width)}
    </Card>
  ))
  const cards = (
    <>
      {inTwoStacks
        ? [0, 1].map((stack) => <View key={stack}>{framed.filter((_, index) => index % 2 === stack)}</View>)
        : framed}
      {more && (
        <Card {...appendCardStyle} customStyles={[card, { width: more.width }]}>
          {more.content}
        </Card>
      )}
    </>
  )
  if (layout !== ProductListLayoutEnum.ScrollX) return <View style={container}>{cards}</View>
  return (
    <ScrollArea horizontal style={{ margin: container?.margin, flexGrow: 0 }}>
      {cards}
    </ScrollArea>
  )
}
