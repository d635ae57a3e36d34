import { useState } from 'react'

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
export function ActivitySubmitPopup({ activity, only, visible, onClose }: Props) {
  // Each opening brings a ticket of its own, and begins with one.
  const [chosen, choose] = useState({ only, quantity: 1 })
  const choice = { ...only, quantity: chosen.only === only ? chosen.quantity : 1 }
  const { price, next } = useTicketCheckout(activity, choice, onClose)
  return (
    <OverlayPopup isOpened={visible} overlayStyle="action-sheet" actionSheetTitle="" onClose={onClose}>
      <ActivitySubmitBar
        relative
        {...choice}
        price={price.data}
        onQuantityChange={(quantity) => choose({ only, quantity })}
        onSubmit={next.run}
      />
    </OverlayPopup>
  )
}
