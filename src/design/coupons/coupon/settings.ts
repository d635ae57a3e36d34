import type { AreaStyle } from '@/components/frames/Area'
import type { Id } from '@/services/client'

/** What a block shows; not the kind of a coupon. */
export enum CouponBlockContent {
  Ticket = 'ticket',
  Package = 'package',
  Activity = 'activity',
}

export enum Mode {
  Auto = 'auto',
  Custom = 'custom',
}

export enum Layout {
  ListView,
  GridView,
  Horizontal,
}

/** Of the list: with the goods that the coupon is good for, with one picture, or with none. */
export enum CardStyle {
  First,
  Second,
  Third,
}

/** What the strip below a card of the list tells. */
export enum CouponController {
  ExpireTime = 'expireTime',
  Description = 'description',
}

export interface ChosenEntry {
  id?: Id
  /** The first and the last moment at which it shows, in milliseconds. */
  showDate?: number[]
}

export interface ChosenActivity extends ChosenEntry {
  /** These come first, in this order. */
  couponRules?: { couponRule?: { id?: Id } }[]
}

export interface CouponSettings {
  type?: CouponBlockContent
  mode?: Mode
  entities?: ChosenEntry[]
  couponActivityEntities?: ChosenActivity[]
  layout?: Layout
  cardStyle?: CardStyle
  style?: AreaStyle
  innerElements?: { style?: { color?: string } }
  controller?: CouponController[]
  /** A strip above each card of the list counts down to the time in which it can be claimed. */
  limitShow?: { enabled?: boolean; label?: string }
  activityCountdown?: boolean
}

export const getThemeColor = ({ innerElements }: CouponSettings) => innerElements?.style?.color || '#FF5646'
