import { Text, View } from 'react-native'

import { getPx } from '@/common/pure/layout'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  title: string
  /** A file of the picture store, with its size in design pixels. */
  picture: string
  width: number
  height: number
}

/** The title of a block, written over a picture. */
export function RibbonTitle({ title, picture, width, height }: Props) {
  const look = useLook()
  return (
    <View style={[look.ribbon, { width: getPx(width), height: getPx(height) }]}>
      <BackgroundImage src={getImageUrlByGlobal(picture)} resizeMode="stretch" />
      <Text role="heading" style={look.title}>
        {title}
      </Text>
    </View>
  )
}

const useLook = createLook({
  ribbon: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 32, fontWeight: 700, color: '#7a2e0e' },
})
