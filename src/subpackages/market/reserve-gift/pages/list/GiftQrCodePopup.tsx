import { Pressable, Text, View } from 'react-native'

import { QRCode } from '@/components/codes/QRCode'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { CodeTicket } from '@/features/reservations/CodeTicket'
import { copyString } from '@/platform/device/copyString'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  name: string | null
  isOpened: boolean
  qrcode: string
  onClose: () => void
}

const title = '礼品预约核销二维码'

export function GiftQrCodePopup({ name, isOpened, qrcode, onClose }: Props) {
  const look = useLook()
  return (
    <Modal visible={isOpened} animation="fade" label={title} onLeave={onClose}>
      <CodeTicket paper="bg_consum_coupon.png" title={title} subtitle={name}>
        <QRCode value={qrcode} size={328} />
        <View style={look.row}>
          <Text numberOfLines={1} style={look.code}>
            {qrcode}
          </Text>
          <ThemeButton type="default" hitSlop={12} style={look.copy} onPress={() => void copyString(qrcode)}>
            复制
          </ThemeButton>
        </View>
      </CodeTicket>
      <Pressable role="button" aria-label="关闭" style={look.close} onPress={onClose}>
        <ImagePlus src={getImageUrlByGlobal('btn-close.png')} style={look.icon} />
      </Pressable>
    </Modal>
  )
}

const useLook = createLook({
  row: { maxWidth: 490, flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 8 },
  code: { flexShrink: 1, fontSize: 30, fontWeight: 500, color: '#111111' },
  copy: { minHeight: 44, paddingHorizontal: 20, fontSize: 22 },
  close: { alignSelf: 'center', marginTop: 120 },
  icon: { width: 72, height: 72 },
})
