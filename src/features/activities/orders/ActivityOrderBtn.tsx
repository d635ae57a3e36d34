import { type StyleProp, View, type ViewStyle } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

import { listOrderButtons, type OrderButton, type OrderInfo } from './ticketOrderRules'

interface Props {
  orderInfo: OrderInfo
  isInOrderDetail?: boolean
  /** What `useTicketOrderActions` gives. */
  onAction: (action: OrderButton['action']) => unknown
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
        <ThemeButton
          key={label + action}
          type={isPrimary ? 'primary' : 'text'}
          style={[look.button, !isPrimary && look.outlined]}
          onPress={() => onAction(action)}
        >
          {label}
        </ThemeButton>
      ))}
    </View>
  )
}

const useLook = createLook({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 16 },
  button: { minWidth: 152, height: 60, paddingHorizontal: 12, borderRadius: 30, fontSize: 26 },
  outlined: { borderColor: '#ccc', color: '#000' },
})
