import { Pressable, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  picture?: string | null
  visible: boolean
  hasUnpayRecord: boolean
  onClose: () => void
  onDismiss: () => void
  onConfirm: () => void
}

export function BlindBoxChooseModal({
  picture,
  visible,
  hasUnpayRecord,
  onClose,
  onDismiss,
  onConfirm,
}: Props) {
  const look = useLook()
  return (
    <Modal
      visible={visible}
      animation="scale"
      maskBgColor="rgba(0,0,0,0.8)"
      label="选中的盲盒"
      onDismiss={onDismiss}
    >
      <View style={look.content}>
        {hasUnpayRecord && (
          <View style={look.hint}>
            <ImagePlus src={getImageUrlByGlobal('icon-explain-danger.png')} style={look.icon} />
            <Text style={look.text}>
              您刚刚选中的还未支付。{'\n'}如果您在<Text style={look.time}>3分钟内</Text>
              无任何操作，将不再为您保留此盲盒
            </Text>
          </View>
        )}
        {!!picture && <ImagePlus src={picture} mode="aspectFit" style={look.box} />}
        <ThemeButton style={look.button} onPress={onConfirm}>
          {hasUnpayRecord ? '去支付' : '就选它'}
        </ThemeButton>
        <Pressable role="button" aria-label="关闭" hitSlop={12} onPress={onClose}>
          <ImagePlus src={getImageUrlByGlobal('icon_popup_close.png')} style={look.close} />
        </Pressable>
      </View>
    </Modal>
  )
}

const useLook = createLook({
  content: { alignItems: 'center', gap: 40 },
  hint: { width: 690, padding: 24, gap: 12, flexDirection: 'row', borderRadius: 16, backgroundColor: '#fff' },
  icon: { width: 32, height: 32, marginTop: 4 },
  text: { flex: 1, fontSize: 24, lineHeight: 40, color: '#333' },
  time: { color: '#e8452c' },
  box: { width: 500, height: 500, borderRadius: 32 },
  button: { width: 400, height: 88 },
  close: { width: 64, height: 64 },
})
