import type { ReactNode } from 'react'
import { View } from 'react-native'

import { DESIGN_WIDTH } from '@/common/pure/layout'
import type { AreaStyle } from '@/components/frames/Area'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { scaled, useWindow } from '@/platform/window'

import { VisualWrapper } from './VisualWrapper'

/** Width and height only tell its proportions. */
export interface PanelPicture {
  backgroundImage?: string | null
  width?: number | null
  height?: number | null
}

/** The lengths are design pixels. */
interface Props {
  /** Of the area around the panel. */
  style?: AreaStyle | null
  /** Stands in for a side padding of the area that is 0 or missing. */
  sidePadding?: number | null
  picture?: PanelPicture | null
  borderRadius?: number | null
  /** Between the tiles. */
  gap: number
  /** The tiles. */
  children: ReactNode
}

const LEAST_HEIGHT = 820
const usualArea = { paddingLeft: 32, paddingRight: 32 }

export function getContentHeight({ style, picture }: Pick<Props, 'style' | 'picture'>) {
  const width = DESIGN_WIDTH - (style?.paddingLeft ?? 0) - (style?.paddingRight ?? 0)
  return Math.max((width / (picture?.width || width)) * (picture?.height || LEAST_HEIGHT), LEAST_HEIGHT)
}

/** A large picture, along whose lower edge tiles scroll sideways. */
export function TallPanel({ style, sidePadding, picture, borderRadius, gap, children }: Props) {
  const look = useLook()
  const { width } = useWindow()
  const area = style ?? usualArea
  const side = sidePadding || 15
  const height = scaled(getContentHeight({ style, picture }), width) + 1
  return (
    <VisualWrapper {...area} paddingLeft={area.paddingLeft || side} paddingRight={area.paddingRight || side}>
      <View style={[look.panel, { height, borderRadius: scaled(borderRadius || 0, width) }]}>
        <BackgroundImage src={picture?.backgroundImage ?? undefined} />
        <ScrollArea
          horizontal
          style={look.strip}
          contentContainerStyle={[look.tiles, { gap: scaled(gap, width) }]}
        >
          {children}
        </ScrollArea>
      </View>
    </VisualWrapper>
  )
}

const useLook = createLook({
  panel: { overflow: 'hidden' },
  strip: { position: 'absolute', left: 0, right: 0, bottom: 32 },
  tiles: { paddingHorizontal: 32 },
})
