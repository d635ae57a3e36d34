import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

import { TabStrip } from './TabStrip'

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
  const { color, backgroundColor } = useThemeTones().tinted
  const look =
    labelStyle === TabLabelStyleEnum.One
      ? lines
      : { ...pills, chosenTab: { borderColor: color, backgroundColor } }

  return (
    <View>
      <ScrollArea horizontal>
        <TabStrip
          tabs={items}
          chosen={currentId}
          color={color}
          look={{ ...look, strip: [customStyle, look.strip] }}
          onChoose={(id) => onSwitchTab?.(id)}
        />
      </ScrollArea>
    </View>
  )
}

const strip = { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 } as const
const tab = { alignItems: 'center', marginRight: 16, marginLeft: 4 } as const

const lines = StyleSheet.create({
  strip: { ...strip, height: 62 },
  tab: { ...tab, paddingTop: 12 },
  name: { fontSize: 14, fontWeight: 400, color: '#666' },
  chosenName: { fontSize: 16, fontWeight: 500, color: '#000' },
  mark: { width: 32, height: 3, marginTop: 3, borderRadius: 2 },
})

const pills = StyleSheet.create({
  strip: { ...strip, height: 50 },
  tab: {
    ...tab,
    justifyContent: 'center',
    height: 30,
    paddingHorizontal: 17,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: '#f6f6f6',
    backgroundColor: '#f6f6f6',
  },
  name: { fontSize: 12, fontWeight: 400, color: '#000' },
})
