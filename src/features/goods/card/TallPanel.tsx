import type { ReactNode } from 'react'
import { View } from 'react-native'

import { DESIGN_WIDTH } from '@/common/pure/layout'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { scaled, useWindow } from '@/platform/window'

/** The picture of a panel, in design pixels. Width and height only tell its proportions. */
export interface MerchStyle {
  backgroundImage?: string | null
  borderRadius?: number | null
  width?: number | null
  height?: number | null
}

const LEAST_HEIGHT = 820

/** In design pixels, as is the padding: left and right together. */
export function getContentHeight(merch: MerchStyle | null | undefined, padding: number) {
  const width = DESIGN_WIDTH - padding
  return Math.max((width / (merch?.width || width)) * (merch?.height || LEAST_HEIGHT), LEAST_HEIGHT)
}

interface Props {
  merch?: MerchStyle | null
  /** Of what the panel stands in, left and right together, in design pixels. */
  padding: number
  /** The tiles. */
  children: ReactNode
}

/** A large picture, along whose lower edge tiles scroll sideways. */
export function TallPanel({ merch, padding, children }: Props) {
  const look = useLook()
  const { width } = useWindow()
  const height = scaled(getContentHeight(merch, padding), width) + 1
  return (
    <View style={[look.panel, { height, borderRadius: scaled(merch?.borderRadius ?? 0, width) }]}>
      <BackgroundImage src={merch?.backgroundImage ?? undefined} />
      <ScrollArea horizontal style={look.strip} contentContainerStyle={look.tiles}>
        {children}
      </ScrollArea>
    </View>
  )
}

const useLook = createLook({
  panel: { overflow: 'hidden' },
  strip: { position: 'absolute', left: 0, right: 0, bottom: 32 },
  tiles: { gap: 16, paddingHorizontal: 32 },
})
