import type { ReactNode } from 'react'
import { View } from 'react-native'

import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

import { BarButton, ButtonBar } from './ButtonBar'

interface Props {
  title: string
  visible: boolean
  /** Rich text, or plain. */
  description?: string
  /** In place of a text that could not be loaded. */
  failure?: ReactNode
  /** For a whole article. */
  tall?: boolean
  onClose: () => void
}

/** A sheet that explains something. */
export function InvoicePopup({ title, visible, description, failure, tall, onClose }: Props) {
  const look = useLook()
  return (
    <BottomSheet title={title} visible={visible} enableThemeBackground onLeave={onClose}>
      <View style={tall ? look.tall : look.short}>
        <ScrollArea contentContainerStyle={look.text}>
          {failure}
          {!!description && <RichTextPlus nodes={description} />}
        </ScrollArea>
      </View>
      <ButtonBar>
        <BarButton onPress={onClose}>我知道了</BarButton>
      </ButtonBar>
    </BottomSheet>
  )
}

const useLook = createLook({
  short: { height: 300 },
  tall: { height: 600 },
  text: { paddingHorizontal: 32, paddingVertical: 16 },
})
