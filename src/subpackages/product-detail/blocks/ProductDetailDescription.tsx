import { useState } from 'react'
import { type LayoutChangeEvent, PixelRatio, Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { scaled } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

const LINE_HEIGHT = 44

/** A text that folds to two lines when it has more. */
export function ProductDetailDescription({ description }: { description?: string | null }) {
  const look = useLook()
  const [showOpen, setShowOpen] = useState<boolean>()
  const [isOpen, setOpen] = useState(false)
  if (!description) return null

  // The web tells no lines, so they are counted by the height of the text before it is folded.
  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const lines = Math.round(layout.height / (scaled(LINE_HEIGHT) * PixelRatio.getFontScale()))
    if (lines > 0) setShowOpen((decided) => decided ?? lines > 2)
  }

  return (
    <View style={look.box}>
      <Text numberOfLines={showOpen && !isOpen ? 2 : undefined} style={look.text} onLayout={measure}>
        {description}
      </Text>
      {showOpen && (
        <Pressable
          role="button"
          aria-label={isOpen ? '收起描述' : '展开描述'}
          hitSlop={16}
          onPress={() => setOpen(!isOpen)}
        >
          <Image
            source={getImageUrlByGlobal(isOpen ? 'arrow-top.jpg' : 'arrow-bottom.jpg')}
            accessibilityLabel=""
            style={look.arrow}
          />
        </Pressable>
      )}
    </View>
  )
}

const useLook = createLook({
  box: { flexDirection: 'row', alignItems: 'flex-end' },
  text: { flex: 1, fontSize: 26, lineHeight: LINE_HEIGHT, color: '#666' },
  arrow: { width: 32, height: 32, marginBottom: 6 },
})
