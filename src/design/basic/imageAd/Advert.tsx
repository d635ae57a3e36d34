import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Linked } from '@/design/shared/Linked'
import type { Timed } from '@/design/shared/useEntriesInTime'
import type { LinkOperator } from '@/links/dispatcher'
import { scaled, useWindow } from '@/platform/window'

import { type Caption, CAPTION_PADDING, SUBTITLE_MARGIN } from './captions'

/** Lengths are design pixels, here and below. */
export interface Advertised extends Caption, Timed {
  picture: string
  width?: number
  height?: number
  operator?: LinkOperator
}

interface Props {
  advert: Advertised
  width: number
  /** Without it the picture is as high as its proportions want. */
  height?: number
  radius?: number
  /** How much of the picture's width the words below it take. Without it there are none. */
  captionWidth?: '80%' | '100%'
  onFollow: (advert: Advertised) => void
}

/** A picture with its link. */
export function Advert({ advert, width, height, radius = 0, captionWidth, onFollow }: Props) {
  const look = useLook()
  const screen = useWindow().width
  const { title, subTitle, operator } = advert
  const fullHeight = height ?? ((advert.height ?? 0) / (advert.width || width)) * width
  const picture = {
    width: scaled(width, screen),
    height: fullHeight ? scaled(fullHeight, screen) : undefined,
  }
  return (
    <Linked
      operator={operator}
      label={title}
      onFollow={() => onFollow(advert)}
      style={[look.advert, { width: picture.width, borderRadius: scaled(radius, screen) }]}
    >
      <ImagePlus src={advert.picture} mode={fullHeight ? 'aspectFill' : 'widthFix'} style={picture} />
      {captionWidth && !!(title || subTitle) && (
        <View style={look.caption}>
          {!!title && <Text style={[look.title, { width: captionWidth }]}>{title}</Text>}
          {!!subTitle && <Text style={[look.subTitle, { width: captionWidth }]}>{subTitle}</Text>}
        </View>
      )}
    </Linked>
  )
}

const useLook = createLook({
  advert: { flexGrow: 1, overflow: 'hidden' },
  caption: { flexGrow: 1, padding: CAPTION_PADDING, backgroundColor: '#fff' },
  title: { fontSize: 32, lineHeight: 48, fontWeight: 'bold', color: '#333' },
  subTitle: { marginTop: SUBTITLE_MARGIN, fontSize: 28, lineHeight: 40, color: '#999' },
})
