import type { TextStyle, ViewStyle } from 'react-native'

import type { AreaStyle } from '@/components/frames/Area'
import type { LinkOperator } from '@/links/dispatcher'

export enum MemberCardController {
  /** The level and the way to the next one. */
  Card = 'card',
  Level = 'level',
  Button = 'button',
  Qrcode = 'qrcode',
  Point = 'point',
  Coupon = 'coupon',
}

/** How the way to the next level is shown: as a bar, or as two numbers. */
export enum MemberCardProgressTemplate {
  One = 1,
  Two,
}

export enum MemberCardProgressType {
  /** An amount that the member can hide. */
  Number = 'number',
  Line = 'line',
}

type PicturedStyle = ViewStyle & { backgroundImage?: string }

export interface LevelCardSettings {
  style?: PicturedStyle
  /** Stands after the name of the level. */
  content?: string
  operator?: LinkOperator
  progress?: {
    enabled?: boolean
    template?: MemberCardProgressTemplate
    type?: MemberCardProgressType
    style?: ViewStyle
    config?: { currentLabel?: string; nextLabel?: string }
  }
}

/** A board that an operator can rename and leave out. */
export interface ConfiguredBoard {
  name?: string
  defaultName: string
  active?: boolean
}

export interface MemberCardSettings {
  style?: AreaStyle
  controller?: MemberCardController[]
  /** The box in the frame. Its corner radius is design pixels. */
  image?: { style?: PicturedStyle & { color?: string; borderRadius?: number } }
  button?: { name: string; style?: PicturedStyle & TextStyle; operator?: LinkOperator }
  card?: LevelCardSettings
  /** The first one is that of the balance coupons. */
  memberAssetsEntities?: ConfiguredBoard[]
}
