import { modal } from '@/components/overlays/Modal'

import { type CouponInstructions, DescriptionBottomSheet } from './DescriptionBottomSheet'

export function showCouponInstruction(description: CouponInstructions) {
  modal({
    pageRelated: true,
    modalProps: { label: '使用规则', containerStyle: { justifyContent: 'flex-end' } },
    content: (close) => <DescriptionBottomSheet description={description} onClose={close} />,
  })
}
