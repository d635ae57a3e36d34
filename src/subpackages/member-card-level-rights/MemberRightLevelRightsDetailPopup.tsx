import { ScrollView } from 'react-native'

import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { RichTextPlus } from '@/components/richText/RichTextPlus'

interface Props {
  isOpend: boolean
  /** Rich text. */
  description: string
  onClosePopupOpened: () => void
}

/** Explains one right of a level. */
export function MemberRightLevelRightsDetailPopup({ isOpend, description, onClosePopupOpened }: Props) {
  const look = useLook()
  return (
    <BottomSheet title="权益介绍" visible={isOpend} onLeave={onClosePopupOpened}>
      <ScrollView style={look.body} contentContainerStyle={look.text}>
        {description !== '' && <RichTextPlus nodes={description} />}
      </ScrollView>
    </BottomSheet>
  )
}

const useLook = createLook({ body: { width: 750, height: 500 }, text: { padding: 32 } })
