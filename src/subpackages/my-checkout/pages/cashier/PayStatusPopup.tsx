import { Pressable, Text, View } from 'react-native'

import { PayStatus } from '@/common/enums/payment'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { ModalBackground } from '@/components/overlays/ModalBackground'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

import type { PayingPaymentMode } from './payVirtually'

const statuses = {
  [PayStatus.Success]: { text: '支付成功', color: '#666', icon: 'pay_status_sucess.png' },
  [PayStatus.Pending]: { text: '处理中', color: '#666', icon: 'pay_status_pending.png' },
  [PayStatus.Fail]: { text: '支付失败', color: '#ff3b30', icon: 'pay_status_fail.png' },
  [PayStatus.Unknown]: { text: '结果待确认', color: '#666', icon: 'pay_status_pending.png' },
  [PayStatus.Waiting]: { text: '等待支付', color: '#666', icon: 'pay_status_pending.png' },
}

interface Props {
  payingPaymentModes: PayingPaymentMode[]
  onBack: () => void
}

/** With them the member goes back to the cashier. Neither Back nor the mask offers a way out. */
const unsuccessful = [PayStatus.Fail, PayStatus.Unknown]

/** How far the card and the coupons have paid. */
export function PayStatusPopup({ payingPaymentModes, onBack }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  if (!payingPaymentModes.length) return null
  return (
    <Modal visible animation="fade" label="支付">
      <ModalBackground style={look.panel}>
        <View style={look.header}>
          <Text role="heading" style={look.title}>
            支付
          </Text>
        </View>
        {drawRows(payingPaymentModes, ({ name, paymentMode, status }) => {
          const { text, color, icon } = statuses[status]
          return (
            <View key={paymentMode} style={look.row}>
              <Text style={[look.text, look.name]}>{name}</Text>
              <Text style={[look.text, { color }]}>{text}</Text>
              <Image source={getImageUrlByGlobal(icon)} style={look.icon} />
            </View>
          )
        })}
        {payingPaymentModes.some(({ status }) => unsuccessful.includes(status)) ? (
          <Pressable role="button" style={look.back} onPress={onBack}>
            <Text style={[look.text, { color: primary }]}>返回收银台</Text>
          </Pressable>
        ) : (
          <View style={look.foot} />
        )}
      </ModalBackground>
    </Modal>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const useLook = createLook({
  panel: { width: 512, borderRadius: 20, overflow: 'hidden', backgroundColor: '#fff' },
  header: { ...centred, height: 104 },
  title: { fontSize: 32, fontWeight: '500', color: '#111' },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 24, marginLeft: 32, marginRight: 24 },
  text: { fontSize: 28 },
  name: { flex: 1, color: '#111' },
  icon: { width: 48, height: 48, marginLeft: 4 },
  back: { ...centred, height: 88, marginTop: 32, borderTopWidth: 2, borderColor: '#e3e3e3' },
  foot: { height: 72 },
})
