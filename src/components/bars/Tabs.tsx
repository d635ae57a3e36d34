import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

type Id = number | string

export enum TabLabelStyleEnum {
  /** A line below the active tab. */
  One,
  /** Pills. */
  Two,
}

interface Props {
  items?: { id: Id; name: string }[]
  currentId?: Id
  labelStyle?: TabLabelStyleEnum
  onSwitchTab?: (id: Id) => void
  /** Of the row. */
  customStyle?: StyleProp<ViewStyle>
}

/** A strip of tabs that can be longer than the screen is wide. */
export function Tabs({
  items = [],
  currentId = 0,
  labelStyle = TabLabelStyleEnum.One,
  onSwitchTab,
  customStyle,
}: Props) {
  const { primary } = useThemeTones()
  const hasLine = labelStyle === TabLabelStyleEnum.One
  const look = hasLine ? lines : pills
  const activeTab = !hasLine && { borderColor: primary, backgroundColor: hexToRgba(primary, 0.1) }
  const activeText = hasLine ? lines.activeText : { color: primary }

  return (
    <View>
      <ScrollArea horizontal>
        <View role="tablist" style={[customStyle, styles.row, look.row]}>
          {items.map(({ id, name }, index) => {
            const isActive = id === currentId
            return (
              <Pressable
                key={index}
                role="tab"
                aria-selected={isActive}
                hitSlop={10}
                onPress={() => onSwitchTab?.(id)}
                style={[styles.tab, look.tab, isActive && activeTab]}
              >
                <Text style={[look.text, isActive && activeText]}>{name}</Text>
                {isActive && hasLine && <View style={[lines.line, { backgroundColor: primary }]} />}
              </Pressable>
            )
          })}
        </View>
      </ScrollArea>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  tab: { alignItems: 'center', marginRight: 16, marginLeft: 4 },
})

const lines = StyleSheet.create({
  row: { height: 62 },
  tab: { paddingTop: 12 },
  text: { fontSize: 14, fontWeight: 400, color: '#666' },
  activeText: { fontSize: 16, fontWeight: 500, color: '#000' },
  line: { width: 32, height: 3, marginTop: 3, borderRadius: 2 },
})

const pills = StyleSheet.create({
  row: { height: 50 },
  tab: {
    justifyContent: 'center',
    height: 30,
    paddingHorizontal: 17,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: '#f6f6f6',
    backgroundColor: '#f6f6f6',
  },
  text: { fontSize: 12, fontWeight: 400, color: '#000' },
})
