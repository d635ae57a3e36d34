/*
 * Shows a payment's number in a popup, once as text and once as a QR code with the same content.
 * The popup keeps no state: a tap on the overlay and a tap on the close picture both call
 * `onClose`, and it is the caller who then has to change `isOpened`.
 */
import { Text, View } from 'react-native'

import { QRCode } from '@/components/codes/QRCode'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  isOpened: boolean
  /**
   * Goes into the QR code unchanged, so what a scanner reads is exactly the number printed above
   * it.
   */
  tradeNo: string
  onClose: () => void
}

/** A payment's number as a code, for the till to scan at a return. */
export function TradeNoPopup({ isOpened, tradeNo, onClose }: Props) {
  const look = useLook()
  return (
    <OverlayPopup isOpened={isOpened} overlayStyle="model" onOverlayClick={onClose}>
      <PicturePopup closePicture="value-card-qr-code-close.png" onClose={onClose}>
        <View style={look.card}>
          <BackgroundImage src={getImageUrlByGlobal('value-card-qr-code-bg.png')} resizeMode="stretch" />
          <View style={look.header}>
            <Text style={look.title}>支付流水号</Text>
            <Text style={look.number}>{tradeNo}</Text>
          </View>
          <QRCode value={tradeNo} size={416} />
        </View>
      </PicturePopup>
    </OverlayPopup>
  )
}

/**
 * The card and its header have minimum heights only, so a long number that wraps makes them grow,
 * and the background stretches to fit.
 */
const useLook = createLook({
  card: { width: 570, minHeight: 718, alignItems: 'center', gap: 56 },
  header: { minHeight: 190, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 32 },
  title: { fontSize: 34, fontWeight: 'bold', color: '#000' },
  number: { fontSize: 26, color: '#666', textAlign: 'center' },
})
