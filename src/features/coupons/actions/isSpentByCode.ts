import { ConsumeChannelDescriptionEnum, CouponType } from '@/common/enums/coupon'
import type { CouponTerms } from '@/services/coupons/coupon'

/** Such a coupon is shown at a till. Any other has a page of the app where it is spent. */
export const isSpentByCode = ({ consumeChannelDescription, couponType }: CouponTerms['couponRule']) =>
  consumeChannelDescription === ConsumeChannelDescriptionEnum.Offline && couponType !== CouponType.Parking
