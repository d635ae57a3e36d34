import type { ReactNode } from 'react'
import { View } from 'react-native'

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
  more,
  children,
}: ShelfProps<Goods> & { children: (good: Goods, cardWidth?: number) => ReactNode }) {
  const { width: windowWidth } = useWindow()
  const { container, card } = calcStyles(layout, { windowWidth, padding, slack })
  const cards = (
    <>
      {goods?.map((good, index) => (
        <Card key={index} {...appendCardStyle} customStyles={card}>
          {children(good, card?.width)}
        </Card>
      ))}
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
