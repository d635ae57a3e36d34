import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { backToOrders } from '@/features/payment/leaveCashier'

import { WideButton } from './WideButton'

/** The cashier was opened by its address alone, or the app has started anew since. */
export function NothingToPay() {
  const look = useLook()
  return (
    <View style={look.page}>
      <Text style={look.text}>支付信息已失效，请从订单重新发起支付</Text>
      <WideButton onPress={() => backToOrders()}>查看订单</WideButton>
    </View>
  )
}

const useLook = createLook({
  page: { paddingTop: 240, paddingHorizontal: 80 },
  text: { marginBottom: 40, fontSize: 28, color: '#666', textAlign: 'center' },
})
