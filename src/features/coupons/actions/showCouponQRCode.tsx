import { modal } from '@/components/overlays/Modal'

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
          options.onCloseRefresh?.()
          close()
        }}
      />
    ),
  })
}
