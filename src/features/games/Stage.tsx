import type { ReactNode } from 'react'
import { View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

interface Props {
  /** As wide as the page and as high as its proportions want. */
  background?: string | null
  scrollEnabled?: boolean
  children: ReactNode
}

/** A game that stands on its picture and scrolls with it, as far as the longer of the two. */
export function Stage({ background, scrollEnabled, children }: Props) {
  const look = useLook()
  return (
    <ScrollArea
      style={look.page}
      scrollEnabled={scrollEnabled}
      bounces={false}
      showsVerticalScrollIndicator={false}
    >
      <View style={look.layers}>
        {!!background && <ImagePlus src={background} mode="widthFix" style={look.background} />}
        <View style={look.game}>{children}</View>
      </View>
    </ScrollArea>
  )
}

const useLook = createLook({
  page: { flex: 1 },
  layers: { flexDirection: 'row', alignItems: 'flex-start', overflow: 'hidden' },
  background: { width: 750, marginRight: -750 },
  game: { width: 750 },
})
