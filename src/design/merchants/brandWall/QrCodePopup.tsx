/*
 * Shows the picture and words of the chosen card over a dark mask. The parent holds the open
 * state: leaving the modal and closing the picture both end in the same onClose.
 */
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { ImagePlus } from '@/components/pictures/ImagePlus'

import type { Card } from './brands'

interface Props {
  visible: boolean
  /**
   * May be absent before the first card is chosen, and may stay set while visible is false.
   * Without a picture the popup has no panel.
   */
  card?: Card
  onClose: () => void
}

/** The QR code of a card, large enough to be scanned from the screen. */
export function QrCodePopup({ visible, card, onClose }: Props) {
  const look = useLook()
  return (
    <Modal
      visible={visible}
      animation="fade"
      maskBgColor="rgba(0, 0, 0, 0.7)"
      label={card?.qrDescribe}
      onLeave={onClose}
    >
      <PicturePopup onClose={onClose}>
        {card?.picture && (
          <View style={look.panel}>
            <ImagePlus src={card.picture} alt={card.qrDescribe} mode="widthFix" style={look.code} />
            <Text style={look.words}>{card.qrDescribe}</Text>
          </View>
        )}
      </PicturePopup>
    </Modal>
  )
}

/**
 * The code has a width but no height, since widthFix takes the height from the picture's
 * proportions.
 */
const useLook = createLook({
  panel: { padding: 40, borderRadius: 24, alignItems: 'center', backgroundColor: '#fff' },
  code: { width: 480 },
  words: { marginTop: 24, fontSize: 28, color: '#333' },
})
