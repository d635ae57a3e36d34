import { useState } from 'react'
import { type LayoutChangeEvent, Platform, Text, type TextLayoutEvent, View } from 'react-native'

import { createLook } from '@/components/look'
import { scaled } from '@/platform/window'

/** What two lines hold beside the toggle, in Chinese characters. */
const ROOM = 28

/** A browser does not tell where it has broken a text. */
function guessTwoLines(title: string) {
  let used = 0
  return [...title].filter((character) => (used += character > '~' ? 1 : 0.7) <= ROOM).join('')
}

/** A title on two lines at most. A longer one opens at a tap. */
export function ConsumeTitle({ title }: { title: string }) {
  const look = useLook()
  /** Known after the first layout; empty for a title that fits. */
  const [closeTitle, setCloseTitle] = useState<string>()
  const [isOpen, setOpen] = useState(false)

  const measuring =
    Platform.OS === 'web'
      ? {
          onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
            setCloseTitle((known) => known ?? (layout.height > scaled(110) ? guessTwoLines(title) : '')),
        }
      : {
          onTextLayout: ({ nativeEvent: { lines } }: TextLayoutEvent) =>
            setCloseTitle((known) => known ?? (lines[2] ? lines[0]!.text + lines[1]!.text.slice(0, -3) : '')),
        }

  return (
    <View style={look.box}>
      <Text style={look.title} {...measuring}>
        {closeTitle && !isOpen ? closeTitle : title}
        {closeTitle ? (
          <Text role="button" aria-expanded={isOpen} style={look.toggle} onPress={() => setOpen(!isOpen)}>
            {isOpen ? ' 收起' : ' 展开'}
          </Text>
        ) : null}
      </Text>
    </View>
  )
}

const useLook = createLook({
  box: { flex: 1, maxWidth: 460 },
  title: { fontSize: 28, lineHeight: 44, fontWeight: 'bold', color: '#000' },
  toggle: { fontWeight: 'normal', color: '#999' },
})
