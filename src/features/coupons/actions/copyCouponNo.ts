import { copyString } from '@/platform/device/copyString'

export const copyCouponNo = (couponNo: string) => void copyString(couponNo)
