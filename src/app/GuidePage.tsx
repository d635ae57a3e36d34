import { useRef } from 'react'
import { Pressable, type ScrollView, StyleSheet, View } from 'react-native'

import { Image } from '@/components/pictures/Image'
import { useBackHandler } from '@/platform/navigation/back'
import { DialogFrame } from '@/platform/overlays/DialogFrame'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { useWindow } from '@/platform/window'

const pictures = [
  { source: require('../../assets/guideA.jpg'), label: '一张会员卡，三座商场同享礼遇' },
  { source: require('../../assets/guideB.jpg'), label: '逛得更尽兴，品牌、美食、周末好去处' },
  { source: require('../../assets/guideC.jpg'), label: '停车积分一步到位，开始逛逛' },
]

/** Three pictures to swipe or tap through. Behind the last one comes the app. */
export function GuidePage({ onReachEnd }: { onReachEnd: () => void }) {
  const { width, height } = useWindow()
  const pager = useRef<ScrollView>(null)
  useBackHandler(true, onReachEnd)
  return (
    <DialogFrame label="新手引导">
      <ScrollArea
        ref={pager}
        horizontal
        pagingEnabled
        bounces={false}
        onScroll={({ nativeEvent }) => {
          if (nativeEvent.contentOffset.x > pictures.length * width - 2) onReachEnd()
        }}
      >
        {pictures.map(({ source, label }, index) => (
          <Pressable
            key={label}
            role="button"
            aria-label={label}
            style={{ width, height }}
            onPress={() => pager.current?.scrollTo({ x: (index + 1) * width })}
          >
            <Image source={source} contentFit="cover" style={styles.picture} />
          </Pressable>
        ))}
        <View style={{ width, height }} />
      </ScrollArea>
    </DialogFrame>
  )
}

const styles = StyleSheet.create({ picture: { flex: 1 } })
