import type { Domain } from '../wire'
import { balanceCoupon } from './balanceCoupon'
import { memberCoupon } from './memberCoupon'
import { memberCouponSetting } from './memberCouponSetting'

export const couponsCalls: Domain[] = [balanceCoupon, memberCoupon, memberCouponSetting]
