import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'

import { useTouchArea } from '../hooks/useTouchArea'
import { drawRows } from '../lists/drawRows'

interface Appearance {
  /** Of the chosen name and its mark. */
  color: string
  look: {
    strip: StyleProp<ViewStyle>
    tab: StyleProp<ViewStyle>
    chosenTab?: StyleProp<ViewStyle>
    name: StyleProp<TextStyle>
    chosenName?: StyleProp<TextStyle>
    /** Shows below the chosen name. The other tabs leave room for it. */
    mark?: StyleProp<ViewStyle>
  }
}

interface Props<Id> extends Appearance {
  tabs: readonly { id: Id; name: string | null }[]
  chosen?: Id
  /** Hears of every tap, also one on the chosen tab. */
  onChoose: (id: Id) => void
}

/**
 * Tabs that are names, in the look of their page.
 *
 *     <TabStrip tabs={tabs} chosen={tab} color={primary} look={look} onChoose={setTab} />
 */
export function TabStrip<Id extends string | number>({ tabs, chosen, onChoose, ...appearance }: Props<Id>) {
  return (
    <View role="tablist" style={appearance.look.strip}>
      {drawRows(tabs, ({ id, name }) => (
        <Tab name={name} isChosen={id === chosen} onPress={() => onChoose(id)} {...appearance} />
      ))}
    </View>
  )
}

interface TabProps extends Appearance {
  name: string | null
  isChosen: boolean
  onPress: () => void
}

function Tab({ name, isChosen, onPress, color, look }: TabProps) {
  const touchArea = useTouchArea()
  const style = [look.tab, isChosen && look.chosenTab]
  return (
    <Pressable role="tab" aria-selected={isChosen} {...touchArea} style={style} onPress={onPress}>
      <Text style={[look.name, isChosen && [{ color }, look.chosenName]]}>{name}</Text>
      {look.mark && <View style={[{ backgroundColor: color }, look.mark, !isChosen && { opacity: 0 }]} />}
    </Pressable>
  )
}
