import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { Image } from '@/components/pictures/Image'
import type { ScanCreditResult } from '@/services/receipts/selfCrediting'
import { getImageUrlByGlobal } from '@/store/theme'

export function ScanCreditResultModal({
  result,
  onClose,
}: {
  result?: ScanCreditResult
  onClose: () => void
}) {
  const look = useLook()
  const { primary } = useThemeTones()
  if (!result) return null
  const { point, message } = result
  return (
    <Modal visible animation="slide" label="积分结果" onBack={onClose}>
      <View style={look.card}>
        {point != null ? (
          <>
            <Image
              source={getImageUrlByGlobal('self-crediting/scan-credit-success.png')}
              accessibilityLabel=""
              contentFit="fill"
              style={look.picture}
            />
            <Text style={look.text}>恭喜你积分成功</Text>
            <Text style={[look.text, look.points]}>{`${point >= 0 ? '+' : ''}${point}积分`}</Text>
          </>
        ) : (
          <Text style={[look.text, look.failure]}>{message || '未找到相关订单'}</Text>
        )}
        <Pressable role="button" style={look.button} onPress={onClose}>
          <Text style={[look.label, { color: primary }]}>确定</Text>
        </Pressable>
      </View>
    </Modal>
  )
}

const useLook = createLook({
  card: { width: 560, borderRadius: 24, backgroundColor: '#fff' },
  picture: { width: 560, height: 212, marginTop: -60, marginBottom: 32 },
  text: { paddingHorizontal: 40, fontSize: 32, fontWeight: 'bold', color: '#000', textAlign: 'center' },
  points: { marginTop: 12, marginBottom: 40, fontSize: 44, color: '#f3a83f' },
  failure: { marginVertical: 72 },
  button: { padding: 28, borderTopWidth: 1, borderColor: '#e3e3e3' },
  label: { fontSize: 32, textAlign: 'center' },
})
