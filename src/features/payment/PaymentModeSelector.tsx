import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { PaymentMode } from '@/common/enums/payment'
import { Button } from '@/components/inputs/Button'
import { Radio } from '@/components/inputs/Radio'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { MemberError } from '@/platform/MemberError'
import { onAppRoute } from '@/platform/navigation/router'
import { hideLoading } from '@/platform/overlays/loading'
import { showOverlay } from '@/platform/overlays/overlay'
import type { OfferedPaymentMode } from '@/services/payment/payment'

interface Props {
  visible: boolean
  paymentModes: OfferedPaymentMode[]
  onConfirm: (paymentMode: PaymentMode) => void
  onCancel: () => void
}

const names: Partial<Record<PaymentMode, string>> = {
  [PaymentMode.ChinaUmsWechatAppPay]: '微信支付',
  [PaymentMode.ChinaUmsAlipayAppPay]: '支付宝支付',
}

export function PaymentModeSelector({ visible, paymentModes, onConfirm, onCancel }: Props) {
  const look = useLook()
  const [selected, setSelected] = useState<PaymentMode>()
  return (
    <BottomSheet title="选择支付方式" visible={visible} enableThemeBackground onLeave={onCancel}>
      <View role="radiogroup" style={look.modes}>
        {drawRows(paymentModes, ({ paymentMode, name }) => (
          <Pressable
            key={paymentMode}
            role="radio"
            aria-checked={paymentMode === selected}
            style={look.mode}
            onPress={() => setSelected(paymentMode)}
          >
            <Text style={look.name}>{names[paymentMode] ?? name}</Text>
            <Radio checked={paymentMode === selected} />
          </Pressable>
        ))}
      </View>
      <View style={look.footer}>
        <Button type="default" style={look.button} onClick={onCancel}>
          取消
        </Button>
        <Button style={look.button} disabled={!selected} onClick={() => selected && onConfirm(selected)}>
          确定
        </Button>
      </View>
    </BottomSheet>
  )
}

const TIME_TO_CLOSE = 200

/** Lets the member choose. Closing the sheet fails with an empty message: there is nothing to tell. */
export function askPaymentMode(paymentModes: OfferedPaymentMode[]) {
  // A caller's indicator would lie over the sheet and keep every tap from it.
  hideLoading()
  return new Promise<PaymentMode>((resolve, reject) => {
    const sheet = (visible: boolean) => (
      <PaymentModeSelector
        visible={visible}
        paymentModes={paymentModes}
        onConfirm={close}
        onCancel={() => close()}
      />
    )
    const overlay = showOverlay(sheet(true))
    // It has nothing to ask on another page, such as the login.
    const stopListening = onAppRoute(() => close())

    function close(paymentMode?: PaymentMode) {
      stopListening()
      if (paymentMode) resolve(paymentMode)
      else reject(new MemberError())
      overlay.update(sheet(false))
      setTimeout(overlay.destroy, TIME_TO_CLOSE)
    }
  })
}

const useLook = createLook({
  modes: { paddingHorizontal: 32, minHeight: 260 },
  mode: {
    minHeight: 108,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 24,
    borderBottomWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.08)',
  },
  name: { flex: 1, fontSize: 30, color: '#111' },
  footer: { flexDirection: 'row', gap: 24, padding: 32, paddingTop: 48 },
  button: { flex: 1 },
})
