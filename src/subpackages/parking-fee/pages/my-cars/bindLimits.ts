import type { CarparkBenefits } from '@/services/parking/carpark'

export const NO_LIMIT = 9999

export function readBindLimits(benefits?: CarparkBenefits | null) {
  const maxBindQuantity = benefits?.maxBindQuantity || NO_LIMIT
  const { limitUnbind, maxUnbindQuantity } = benefits ?? {}
  const unbinding = maxUnbindQuantity ? `，最多可解绑${maxUnbindQuantity}个车牌` : '，不可解绑车辆'
  const isDefault = benefits?.isDefaultMaxBindQuantity ?? !benefits
  return {
    maxBindQuantity,
    /** Empty where the mall has set no limit of its own. */
    limitLabel: isDefault ? '' : `最多可绑定${maxBindQuantity}个车牌${limitUnbind ? unbinding : ''}`,
  }
}
