import type { TextStyle, ViewStyle } from 'react-native'

import type { DesignedLink } from '@/design/shared/Linked'
import type { Id } from '@/services/client'

/** A card and the gap after it, in design pixels. */
export const CARD_STEP = 344

/** A note, a product or a picture. */
export interface CarouselNoteItem {
  id?: Id
  /** Without it, a note. */
  type?: string
  title?: string | null
  contentType?: string
  picture?: string | null
  coverUrl?: string | null
  pictureUrl?: string | null
  productInfo?: { productId: Id; goodsId: Id }
  imageAdInfo?: { operator?: DesignedLink }
}

export interface CarouselTab {
  name: string
  items: CarouselNoteItem[]
  /** It had items when it was loaded. */
  show: boolean
}

/** A tab as the operator has filled it. */
export interface TabEntity<Entry> {
  tag?: { name?: string }
  list?: Entry[]
}

export enum TabIndicator {
  Bar,
  Dot,
}

export interface CarouselCardSettings {
  type?: TabIndicator
  style?: Omit<ViewStyle, 'borderRadius'> & { border?: string; borderRadius?: number }
  title?: { style?: TextStyle }
}

export const toTab = ({ tag }: TabEntity<unknown>, items: CarouselNoteItem[]): CarouselTab => ({
  name: tag?.name ?? '',
  items,
  show: items.length > 0,
})

/** Where a tab begins in the strip. One without items begins where the next does. */
export const countItemsBefore = (tabs: CarouselTab[], tabIndex: number) =>
  tabs.slice(0, tabIndex).reduce((count, { items }) => count + items.length, 0)

/** Goods and pictures have ids of their own, which may be the same as a note's. */
export const withoutNote = (tabs: CarouselTab[], noteId: Id) =>
  tabs.map((tab) => ({
    ...tab,
    items: tab.items.filter(({ type, id }) => type !== 'content' || String(id) !== String(noteId)),
  }))
