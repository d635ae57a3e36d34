import { useAction } from '@/components/hooks/useAction'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { saveMallActivityCheckout } from '@/session/activities/mallActivityCheckout'
import { dispatch, getState, useStore } from '@/store/store'

import { ActivitySubmitBar } from '../../tickets/ActivitySubmitBar'
import { priceTickets, toRegistration } from '../../tickets/ticketCheckout'

/** Where there is only one ticket, the quantity is all there is to choose. */
export function ActivitySubmitPopup({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const checkout = useStore((state) => state.mallActivity.checkout)

  const changeQuantity = useAction(async (quantity: number) => {
    if (!checkout) return
    const checkoutInfo = await priceTickets(checkout.activity.id, { ...checkout.checkoutInfo, quantity })
    // The page may have closed meanwhile, and taken its checkout with it.
    if (getState().mallActivity.checkout === checkout)
      dispatch(saveMallActivityCheckout({ ...checkout, checkoutInfo }))
  })
  useLoadingIndicator(changeQuantity.running, { mask: true })

  const next = useAction(() => {
    toRegistration()
    onClose()
  })

  return (
    <OverlayPopup isOpened={visible} overlayStyle="action-sheet" actionSheetTitle="" onClose={onClose}>
      {checkout && (
        <ActivitySubmitBar
          relative
          {...checkout.checkoutInfo}
          onQuantityChange={changeQuantity.run}
          onSubmit={next.run}
        />
      )}
    </OverlayPopup>
  )
}
