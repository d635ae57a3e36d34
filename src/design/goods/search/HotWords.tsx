import { Children, type ComponentProps, lazy, Suspense, useState } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import type { Swiper as SwiperType } from '@/components/swiper/Swiper'
import { captureException } from '@/services/errorReporter'

import type { HotWord } from './openSearch'

/** Stands in for the carousel, which loads after the top of the page is there: as a rule, this is the top. */
const Still = ({ style, current = 0, children }: ComponentProps<typeof SwiperType>) => (
  <View style={style}>{Children.toArray(children)[current]}</View>
)

const Swiper = lazy(async () => {
  try {
    return { default: (await import('@/components/swiper/Swiper')).Swiper }
  } catch (error) {
    captureException(error)
    return { default: Still }
  }
})

interface Props {
  words: HotWord[]
  current: number
  textStyle?: StyleProp<TextStyle>
  onChange: (index: number) => void
}

/** Words that take turns, in a window as wide as the longest of them. */
export function HotWords({ words, current, textStyle, onChange }: Props) {
  const look = useLook()
  const [size, setSize] = useState<{ width: number; height: number }>()
  const turning = {
    style: size ?? StyleSheet.absoluteFill,
    current,
    children: drawRows(words, ({ title }, index) => (
      <View key={index} style={look.page}>
        <Text numberOfLines={1} style={[look.word, textStyle]}>
          {title}
        </Text>
      </View>
    )),
  }
  return (
    <View
      style={look.window}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      <View aria-hidden style={look.longest}>
        {drawRows(words, ({ title }, index) => (
          <Text key={index} numberOfLines={1} style={[look.word, textStyle]}>
            {title}
          </Text>
        ))}
      </View>
      <View style={StyleSheet.absoluteFill}>
        {size && words.length > 1 ? (
          <Suspense fallback={<Still {...turning} />}>
            <Swiper
              {...turning}
              vertical
              circular
              autoplay
              interval={3000}
              onChange={({ detail }) => onChange(detail.current)}
            />
          </Suspense>
        ) : (
          <Still {...turning} />
        )}
      </View>
    </View>
  )
}

const useLook = createLook({
  /** Higher than a line: the system's larger texts have room too. */
  window: { flexShrink: 1, height: 48, overflow: 'hidden' },
  /** Layouts are told in whole points: without some room, the longest word would lose its end. */
  longest: { opacity: 0, paddingRight: 4 },
  page: { width: '100%', height: 48, justifyContent: 'center' },
  word: { fontSize: 24, lineHeight: 36 },
})
