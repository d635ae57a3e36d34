import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import type { MallActivityDetail } from '@/store/records/mallActivity'

import { ActivitySubmitBar } from '../../tickets/ActivitySubmitBar'
import { useTicketCheckout } from '../../tickets/ticketCheckout'
import type { OnlyTicket } from './findOnlyTicket'

interface Props {
  activity: MallActivityDetail
  only: OnlyTicket
  visible: boolean
  onClose: () => void
}

/** Where there is only one ticket, the quantity is all there is to choose. */
export const ActivitySubmitPopup = ({ visible, ...props }: Props) => (
  <OverlayPopup isOpened={visible} overlayStyle="action-sheet" actionSheetTitle="" onClose={props.onClose}>
    <Quantity {...props} />
  </OverlayPopup>
)

/** Each opening begins with one. */
function Quantity({ activity, only, onClose }: Omit<Props, 'visible'>) {
  const { quantity, price, changeQuantity, next } = useTicketCheckout(activity, only, onClose)
  return (
    <ActivitySubmitBar
      relative
      {...only}
      quantity={quantity}
      price={price}
      onQuantityChange={changeQuantity}
      onSubmit={next.run}
    />
  )
}
