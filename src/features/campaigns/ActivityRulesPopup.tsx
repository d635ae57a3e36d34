import type { ReactNode } from 'react'
import { ScrollView, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'

interface Props {
  isOpend: boolean
  title?: string
  /** Each line is a paragraph. */
  description?: string
  onClosePopupOpened: () => void
  /** Takes the place of the button. */
  renderBottom?: () => ReactNode
}

/** The rules of a campaign, as a sheet. */
export function ActivityRulesPopup({
  isOpend,
  title = '活动规则',
  description = '',
  onClosePopupOpened,
  renderBottom,
}: Props) {
  const look = useLook()
  const paragraphs = description.split(/\r?\n/).filter(Boolean)
  return (
    <BottomSheet title={title} visible={isOpend} enableThemeBackground onLeave={onClosePopupOpened}>
      <ScrollView style={look.rules} contentContainerStyle={look.paragraphs}>
        {paragraphs.map((paragraph, index) => (
          <Text key={index} style={look.paragraph}>
            {paragraph}
          </Text>
        ))}
      </ScrollView>
      {renderBottom ? (
        renderBottom()
      ) : (
        <View style={look.bottom}>
          <ThemeButton style={look.button} onPress={onClosePopupOpened}>
            我知道了
          </ThemeButton>
        </View>
      )}
    </BottomSheet>
  )
}

const useLook = createLook({
  rules: { maxHeight: 500 },
  paragraphs: { gap: 16, paddingHorizontal: 24 },
  paragraph: { fontSize: 28, lineHeight: 44, color: '#333' },
  bottom: { marginTop: 100, paddingHorizontal: 24, paddingBottom: 24 },
  button: { height: 80 },
})
