import type { CouponType, FrontThirdCouponItemCouponType } from '@/common/enums/coupon'
import type { Id } from '@/services/client'
import type { CouponWorth } from '@/store/records/coupon'

import type { CouponQRCodeConfig } from '../actions/QRCodePopup'

/** What a card is there for: to inform, to be claimed, to be chosen for a payment, or as the member's own. */
export type CouponScene = 'preview' | 'claim' | 'select' | 'use'

/** A coupon as a card draws it. What is left out is not drawn. */
export interface CouponCardData extends CouponWorth {
  couponRule?: {
    id?: Id | null
    name?: string | null
    couponType?: CouponType | FrontThirdCouponItemCouponType | null
    /** Goes before every table of labels. */
    couponTypeName?: string | null
    /** A `ConsumeChannelDescriptionEnum`. */
    consumeChannelDescription?: string | null
    subsites?: { name: string }[] | null
    instructions?: string | null
  } | null
  /** Takes the place of the value. */
  pictureUrl?: string | null
  memberCardLevels?: { name: string }[] | null
  /** A note under a coupon that can be chosen. */
  tip?: string | null
  qrcodeConfig?: CouponQRCodeConfig | null
  /** The member's coupons of this rule. */
  coupons?: { id: Id; couponNo?: string | null }[] | null
}

export interface TagConfig {
  /** Replaces the usual labels, all of them. */
  couponTypeLabelMap?: Record<string, string | undefined>
  hideChannel?: boolean
}

/** What most parts of a card are given. */
export interface PartProps {
  coupon: CouponCardData
  scene: CouponScene
  disabled?: boolean
}
