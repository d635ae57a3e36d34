import './records/seeds'
import './records/blockSeeds'
import './records/walletSeeds'
import type { Domain } from '../wire'
import { balanceCoupon } from './balanceCoupon'
import { consumeCode } from './consumeCode'
import { coupon } from './coupon'
import { couponBlock } from './couponBlock'
import { memberCoupon } from './memberCoupon'
import { memberCouponSetting } from './memberCouponSetting'
import { thirdCoupon } from './thirdCoupon'
import { watchword } from './watchword'

export const couponsCalls: Domain[] = [
  couponBlock,
  coupon,
  balanceCoupon,
  consumeCode,
  memberCoupon,
  memberCouponSetting,
  thirdCoupon,
  watchword,
]
