import type { ReactNode } from 'react'

import { MoreTile } from '@/design/shared/shelf/MoreTile'
import type { ShelfSettings } from '@/design/shared/shelf/settings'
import { ProductListLayoutEnum as Layout } from '@/features/goods/card/cardEnums'
import { Shelf } from '@/features/goods/card/Shelf'
import { useSidePadding, VisualWrapper } from '@/features/goods/card/VisualWrapper'
import { scaled, useWindow } from '@/platform/window'

interface Props<Goods> {
  settings: ShelfSettings
  goods: Goods[]
  /** With it, a row that scrolls ends in a tile that leads on. */
  onMorePress?: () => void
  children: (goods: Goods) => ReactNode
}

export function OfferShelf<Goods>({ settings, goods, onMorePress, children }: Props<Goods>) {
  const { layout = Layout.Card, style, card } = settings
  const { width } = useWindow()
  const padding = useSidePadding(style)
  const more =
    onMorePress && layout === Layout.ScrollX
      ? { width: scaled(88, width), content: <MoreTile onPress={onMorePress} /> }
      : undefined
  return (
    <VisualWrapper {...style}>
      <Shelf
        goods={goods}
        layout={layout in Layout ? layout : Layout.Card}
        wrapperHorizontalPadding={padding}
        appendCardStyle={card?.style}
        slack={0}
        more={more}
      >
        {children}
      </Shelf>
    </VisualWrapper>
  )
}
