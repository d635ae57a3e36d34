import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { createLook } from '../look'
import { Tip } from './Tip'

interface Tab<Key> {
  index: Key
  content: string
  /** How many messages are unread. */
  tip?: number
}

interface Props<Key> {
  tabs: Tab<Key>[]
  /** The active one. */
  index: Key
  onChange: (index: Key) => void
  tabStyle?: StyleProp<ViewStyle>
}

/** The tabs of the message centre and of a topic. */
export function MessageTabs<Key extends string | number>({ tabs, index, onChange, tabStyle }: Props<Key>) {
  const look = useLook()
  return (
    <View role="tablist" style={[look.row, tabStyle]}>
      {tabs.map((tab) => {
        const isActive = tab.index === index
        return (
          <Pressable
            key={tab.index}
            testID={`tab-${tab.index}`}
            role="tab"
            aria-selected={isActive}
            style={look.tab}
            onPress={() => onChange(tab.index)}
          >
            <View style={look.line}>
              <Text style={[look.text, !isActive && look.inactive]}>{tab.content}</Text>
              <Tip num={tab.tip} style={look.tip} />
            </View>
            {isActive && <View style={look.mark} />}
          </Pressable>
        )
      })}
    </View>
  )
}

const useLook = createLook(
  {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      width: '100%',
      height: 88,
      paddingHorizontal: 32,
      borderBottomWidth: 2,
      borderBottomColor: '#000',
      backgroundColor: '#fff',
    },
    // A badge reaches as far above its text.
    tab: { height: '100%', alignItems: 'center', paddingTop: 20, paddingHorizontal: 20 },
    line: { flexDirection: 'row' },
    text: { fontSize: 28, fontWeight: 500, color: '#000' },
    inactive: { color: '#999' },
    tip: { top: -20, left: 2 },
    mark: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#000' },
  },
  { row: { backgroundColor: 'transparent' } },
)
