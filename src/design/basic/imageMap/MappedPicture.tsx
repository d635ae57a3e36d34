import { StyleSheet, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { PageProps } from '@/design/engine/tree'
import { Linked } from '@/design/shared/Linked'
import { trackEntry } from '@/design/shared/trackTaps'
import type { LinkOperator } from '@/links/dispatcher'

/** A place on a picture, in the picture's own pixels. */
export interface HotArea {
  left: number
  top: number
  width: number
  height: number
  operator?: LinkOperator
}

interface Props extends Pick<PageProps, 'pageType'> {
  src: string
  /** The size to which the places belong. */
  width: number
  /** Without it the picture is as high as its proportions want. */
  height?: number
  areas?: HotArea[]
  /** In lengths of the screen. The picture takes its whole width; what sticks out below is cut off. */
  frame: { width: number; height?: number; borderRadius?: number }
}

/** A picture of which parts lead somewhere. */
export function MappedPicture({ src, width, height, areas = [], frame, pageType }: Props) {
  const scale = frame.width / width
  const drawn = { width: width * scale, height: height ? height * scale : undefined }
  return (
    <View style={[styles.frame, frame]}>
      <View style={drawn}>
        <ImagePlus src={src} mode={height ? 'aspectFill' : 'widthFix'} style={drawn} />
        {drawRows(areas, ({ operator, ...place }, index) => (
          <Linked
            key={index}
            operator={operator}
            style={[
              styles.area,
              {
                left: place.left * scale,
                top: place.top * scale,
                width: place.width * scale,
                height: place.height * scale,
              },
            ]}
            onFollow={() => trackEntry(pageType, '图片热区', { operator })}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, area: { position: 'absolute' } })
