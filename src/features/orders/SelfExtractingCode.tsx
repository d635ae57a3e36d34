import { Text, View } from 'react-native'

import { QRCode } from '@/components/codes/QRCode'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface CardProps {
  code?: string | null
  onClose: () => void
}

/** What a member shows at the counter to collect an order. */
function SelfExtractingCodeCard({ code, onClose }: CardProps) {
  const look = useLook()
  return (
    <View style={look.column}>
      <View collapsable={false} style={look.card}>
        <ImagePlus src={getImageUrlByGlobal('code-card.png')} mode="scaleToFill" style={look.background} />
        <View style={look.head}>
          <Text role="heading" style={look.title}>
            自提码
          </Text>
          <Text selectable style={look.code}>
            {code}
          </Text>
        </View>
        <View style={look.divider} />
        <QRCode value={code ?? ''} size={328} />
        <Text style={look.tip}>店员扫描二维码核销</Text>
      </View>
      <ImagePlus src={getImageUrlByGlobal('btn-close.png')} alt="关闭" style={look.close} onClick={onClose} />
    </View>
  )
}

export function SelfExtractingCodePopup({ visible, ...card }: CardProps & { visible: boolean }) {
  return (
    <Modal visible={visible} animation="fade" label="自提码" onLeave={card.onClose}>
      <SelfExtractingCodeCard {...card} />
    </Modal>
  )
}

const useLook = createLook({
  column: { alignItems: 'center', gap: 40 },
  card: { width: 570, height: 718, alignItems: 'center' },
  background: { position: 'absolute', width: 570, height: 718 },
  head: { height: 189, alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { fontSize: 32, fontWeight: 'bold', color: '#000' },
  code: { fontSize: 36, letterSpacing: 4, color: '#666666' },
  // Of a box without any height, an iPhone dashes both edges over each other.
  divider: {
    width: 474,
    height: 4,
    marginBottom: 58,
    borderBottomWidth: 2,
    borderStyle: 'dashed',
    borderColor: '#ddd',
  },
  tip: { marginTop: 32, fontSize: 26, color: '#999' },
  close: { width: 72, height: 72 },
})
