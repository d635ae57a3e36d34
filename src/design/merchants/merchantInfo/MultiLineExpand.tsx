import { useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native'

interface Props {
  text: string
  lineCount: number
  style?: StyleProp<TextStyle>
}

/** A text in at most so many lines. A longer one can be unfolded, and folded again. */
export function MultiLineExpand({ text, lineCount, style }: Props) {
  const [isExpanded, setExpanded] = useState(false)
  const [wholeHeight, setWholeHeight] = useState(0)
  const [shownHeight, setShownHeight] = useState(0)
  const isCut = shownHeight > 0 && wholeHeight > shownHeight + 1
  return (
    <View style={[styles.box, !isExpanded && styles.row]}>
      <Text
        aria-hidden
        style={[style, styles.measured]}
        onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}
      >
        {text}
      </Text>
      <Text
        numberOfLines={isExpanded ? undefined : lineCount}
        style={[style, styles.shown]}
        onLayout={({ nativeEvent }) => setShownHeight(nativeEvent.layout.height)}
      >
        {text}
      </Text>
      {(isExpanded || isCut) && (
        <Pressable role="button" hitSlop={12} style={styles.end} onPress={() => setExpanded(!isExpanded)}>
          <Text style={[style, styles.control]}>{isExpanded ? '收起' : '展开'}</Text>
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  row: { flexDirection: 'row', columnGap: 8 },
  measured: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  // Else a long address in it would push the control out of sight.
  shown: { minWidth: 0, flexShrink: 1 },
  end: { alignSelf: 'flex-end' },
  control: { color: '#000' },
})
