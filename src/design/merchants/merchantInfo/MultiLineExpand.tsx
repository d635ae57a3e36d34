import { useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native'

interface Props {
  text: string
  lineCount: number
  style?: StyleProp<TextStyle>
}

/** A text on white in at most so many lines. A longer one can be unfolded, and folded again. */
export function MultiLineExpand({ text, lineCount, style }: Props) {
  const [isExpanded, setExpanded] = useState(false)
  const [wholeHeight, setWholeHeight] = useState(0)
  const [shownHeight, setShownHeight] = useState(0)
  const isCut = shownHeight > 0 && wholeHeight > shownHeight + 1
  return (
    <View style={styles.box}>
      <Text
        aria-hidden
        style={[style, styles.measured]}
        onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}
      >
        {text}
      </Text>
      <Text
        numberOfLines={isExpanded ? undefined : lineCount}
        style={style}
        onLayout={({ nativeEvent }) => setShownHeight(nativeEvent.layout.height)}
      >
        {text}
      </Text>
      {(isExpanded || isCut) && (
        <Pressable
          role="button"
          hitSlop={12}
          style={isExpanded ? styles.below : styles.onLastLine}
          onPress={() => setExpanded(!isExpanded)}
        >
          <Text style={[style, styles.control]}>{isExpanded ? '收起' : '展开'}</Text>
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  measured: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  onLastLine: { position: 'absolute', right: 0, bottom: 0, paddingLeft: 16, backgroundColor: '#fff' },
  below: { alignSelf: 'flex-end' },
  control: { color: '#000' },
})
