import { Text } from 'react-native'

import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

interface Props {
  visible: boolean
  description?: string | null
  onClosePopupOpened: () => void
}

export function ParkingInvoiceReasonPopup({ visible, description, onClosePopupOpened }: Props) {
  const look = useLook()
  return (
    <OverlayPopup
      isOpened={visible}
      overlayStyle="action-sheet"
      actionSheetTitle="开票失败原因"
      onClose={onClosePopupOpened}
    >
      <ScrollArea style={look.area}>
        <Text style={look.reason}>{description}</Text>
      </ScrollArea>
      <SafeAreaFooter>
        <ThemeButton style={look.button} onPress={onClosePopupOpened}>
          我知道了
        </ThemeButton>
      </SafeAreaFooter>
    </OverlayPopup>
  )
}

const useLook = createLook({
  area: { minHeight: 400, maxHeight: 500 },
  reason: { paddingHorizontal: 32, fontSize: 28, lineHeight: 44, color: '#333' },
  button: { minHeight: 80, marginVertical: 20, marginHorizontal: 32 },
})
