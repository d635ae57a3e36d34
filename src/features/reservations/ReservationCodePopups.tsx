import { Text } from 'react-native'

import { QRCode } from '@/components/codes/QRCode'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { useWindow } from '@/platform/window'
import type { ReserveServiceOrder } from '@/services/reservations/serviceReservation'

import { CodeTicket } from './CodeTicket'

export interface CodePopupProps {
  visible: boolean
  order: ReserveServiceOrder
  qrCode: string
  onClose: () => void
}

export function HubCodePopup({ visible, order, qrCode, onClose }: CodePopupProps) {
  const look = useLook()
  return (
    <OverlayPopup isOpened={visible} overlayStyle="model" onClose={onClose}>
      <PicturePopup onClose={onClose}>
        <CodeTicket
          paper="bg-reserve-service-qrcode.png"
          title={order.activityName}
          subtitle={order.quantity == null ? '' : `数量：${order.quantity}`}
        >
          <QRCode value={qrCode} size={300} />
          <Text style={look.hint}>店员扫码核销</Text>
        </CodeTicket>
      </PicturePopup>
    </OverlayPopup>
  )
}

/** On a tablet the code would outgrow its ticket. */
const LARGEST_CODE = 380

export function PageCodePopup({ visible, order, qrCode, onClose }: CodePopupProps) {
  const look = useLook()
  const { width } = useWindow()
  return (
    <Modal visible={visible} animation="none" label="预约二维码" onLeave={onClose}>
      <CodeTicket
        paper="bg-reserve-service-qrcode-new.png"
        title={order.activityName}
        subtitle={order.quantity == null ? '' : `x${order.quantity}`}
      >
        <QRCode value={qrCode} size={Math.min(Math.floor((500 * width) / 750), LARGEST_CODE)} />
        <Text numberOfLines={1} style={look.number}>
          {order.orderNo}
        </Text>
        <Text style={look.hint}>店员扫码核销</Text>
      </CodeTicket>
    </Modal>
  )
}

const useLook = createLook({
  number: { maxWidth: 490, fontSize: 30, fontWeight: 500, color: '#111111' },
  hint: { fontSize: 26, color: '#999999' },
})
