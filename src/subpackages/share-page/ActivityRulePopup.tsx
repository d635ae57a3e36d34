import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'

import { getPx } from '@/common/pure/layout'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { RichTextPlus } from '@/components/richText/RichTextPlus'

interface Props {
  visible: boolean
  title: string
  /** Rich text. */
  description?: string
  /** Of the text area, in design pixels. */
  heigth?: number
  onClose: () => void
  /** Takes the place of the button. */
  renderBottom?: () => ReactNode
}

export function ActivityRulePopup({
  visible,
  title,
  description,
  heigth = 280,
  onClose,
  renderBottom,
}: Props) {
  const look = useLook()
  return (
    <OverlayPopup
      isOpened={visible}
      overlayStyle="action-sheet"
      actionSheetTitle={title}
      enableThemeBackground
      onClose={onClose}
    >
      <View style={{ height: getPx(heigth) }}>
        <ScrollView contentContainerStyle={look.text}>
          {!!description && <RichTextPlus nodes={description} />}
        </ScrollView>
      </View>
      {renderBottom ? (
        renderBottom()
      ) : (
        <ThemeButton style={look.button} onPress={onClose}>
          我知道了
        </ThemeButton>
      )}
    </OverlayPopup>
  )
}

const useLook = createLook({ text: { paddingHorizontal: 24 }, button: { height: 80, margin: 24 } })
