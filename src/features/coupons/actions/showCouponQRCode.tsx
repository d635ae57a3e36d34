import { modal } from '@/components/overlays/Modal'
import { askQuietly } from '@/services/client'

import { type CouponQRCodeConfig, QRCodePopup } from './QRCodePopup'

/** Shows the code with which a shop accepts a coupon. */
export function showCouponQRCode(options: CouponQRCodeConfig) {
  modal({
    pageRelated: true,
    modalProps: { label: options.couponName || '券码' },
    content: (close) => (
      <QRCodePopup
        {...options}
        onClose={() => {
          // At the till, a phone may be without network.
          askQuietly(() => options.onCloseRefresh?.())
          close()
        }}
      />
    ),
  })
}
