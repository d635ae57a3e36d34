import { ScrollView, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { RichTextPlus } from '@/components/richText/RichTextPlus'

interface Props {
  title: string
  isOpened: boolean
  /** Plain or rich text. */
  description?: string | null
  onClose: () => void
}

const anyTag = /<[^>]+>/

export function RulesPopup({ title, isOpened, description, onClose }: Props) {
  const look = useLook()
  return (
    <BottomSheet title={title} visible={isOpened} enableThemeBackground onLeave={onClose}>
      <View style={look.panel}>
        <ScrollView style={look.area}>
          {anyTag.test(description ?? '') ? (
            <RichTextPlus nodes={description} space="nbsp" />
          ) : (
            <Text style={look.text}>{description}</Text>
          )}
        </ScrollView>
      </View>
    </BottomSheet>
  )
}

const useLook = createLook({
  panel: { minHeight: 460, marginHorizontal: 40, marginTop: 8, marginBottom: 40 },
  area: { maxHeight: 800 },
  text: { fontSize: 32, lineHeight: 52, color: '#333333' },
})
