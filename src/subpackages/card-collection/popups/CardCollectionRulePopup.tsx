import { ScrollView, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'

interface Props {
  isOpened: boolean
  rules: string[]
  onClosePopupOpened: () => void
}

export function CardCollectionRulePopup({ isOpened, rules, onClosePopupOpened: close }: Props) {
  const look = useLook()
  return (
    <BottomSheet title="活动规则" visible={isOpened} enableThemeBackground onLeave={close}>
      <View style={look.panel}>
        <ScrollView contentContainerStyle={look.rules}>
          {rules.map((rule, index) => (
            <View key={index} style={look.rule}>
              <View style={look.dot} />
              <Text style={look.text}>{rule}</Text>
            </View>
          ))}
        </ScrollView>
        <ThemeButton style={look.button} onPress={close}>
          我知道了
        </ThemeButton>
      </View>
    </BottomSheet>
  )
}

const useLook = createLook({
  panel: { width: 750, height: 740, flexShrink: 1 },
  rules: { paddingHorizontal: 32, rowGap: 16 },
  rule: { flexDirection: 'row', columnGap: 16 },
  dot: { marginTop: 18, width: 8, height: 8, borderRadius: 4, backgroundColor: '#000' },
  text: { flex: 1, fontSize: 28, lineHeight: 44, color: '#333' },
  button: { width: 686, height: 80, marginVertical: 24, alignSelf: 'center' },
})
