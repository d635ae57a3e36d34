import './records/seeds'
import type { Domain } from '../wire'
import { balanceCoupon } from './balanceCoupon'
import { consumeCode } from './consumeCode'
import { memberCoupon } from './memberCoupon'
import { memberCouponSetting } from './memberCouponSetting'

export const couponsCalls: Domain[] = [balanceCoupon, consumeCode, memberCoupon, memberCouponSetting]
