import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

/** Two lines, until the member unfolds it for good. */
export function MerchantIntroduction({ introduce }: { introduce: string }) {
  const look = useLook()
  const [expand, setExpand] = useState(false)
  if (!introduce) return null
  return (
    <View style={look.block}>
      <Text numberOfLines={expand ? undefined : 2} style={look.text}>
        {introduce}
      </Text>
      {!expand && (
        <Pressable
          role="button"
          aria-label="展开简介"
          hitSlop={13}
          style={look.patch}
          onPress={() => setExpand(true)}
        >
          <ImagePlus src={getImageUrlByGlobal('icon_arrow_down.png')} style={look.arrow} />
        </Pressable>
      )}
    </View>
  )
}

const useLook = createLook({
  block: { marginHorizontal: 32, marginBottom: 24, backgroundColor: '#fff' },
  text: { minHeight: 72, fontSize: 26, lineHeight: 36, color: '#666666' },
  patch: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingLeft: 20,
    paddingVertical: 2,
    backgroundColor: '#fff',
  },
  arrow: { width: 32, height: 32 },
})
