import { type StyleProp, View, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'
import { OrderButton } from '@/features/orders/OrderButton'

import { listOrderButtons, type OrderInfo, type TicketOrderButton } from './ticketOrderRules'

interface Props {
  orderInfo: OrderInfo
  isInOrderDetail?: boolean
  /** What `useTicketOrderActions` gives. */
  onAction: (action: TicketOrderButton['action']) => unknown
  style?: StyleProp<ViewStyle>
}

/** The buttons that an order's status and flags allow. Without any, it takes no room. */
export function ActivityOrderBtn({ orderInfo, isInOrderDetail = false, onAction, style }: Props) {
  const look = useLook()
  const buttons = listOrderButtons(orderInfo, isInOrderDetail)
  if (!buttons.length) return null
  return (
    <View style={[look.buttons, style]}>
      {buttons.map(({ label, action, isPrimary }) => (
        <OrderButton
          key={label + action}
          type={isPrimary ? 'primary' : 'default'}
          onPress={() => onAction(action)}
        >
          {label}
        </OrderButton>
      ))}
    </View>
  )
}

const useLook = createLook({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 16 },
})
