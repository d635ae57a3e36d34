import type { TextStyle } from 'react-native'

import type { AreaStyle } from '@/components/frames/Area'
import type { CardStyle } from '@/features/goods/card/Card'
import {
  CartModeEnum,
  ControllerEnum,
  type ProductListLayoutEnum,
  TextAlignEnum,
} from '@/features/goods/card/cardEnums'
import type { Id } from '@/services/client'

/** The first two are the other way round in `CartModeEnum`. */
export enum BuyStyleEnum {
  AddIcon,
  CarIcon,
  RadiusButton,
  RectButton,
}

/** How the operator wants each card of a shelf. */
export interface CardSettings {
  style?: CardStyle
  /** The width of the picture to its height. */
  ratio?: number
  title?: { style?: { textAlign?: string; fontWeight?: TextStyle['fontWeight'] } }
  price?: { style?: { color?: string } }
  marketPrice?: { style?: { color?: string } }
  addToCartButton?: { text?: string; style?: CardStyle }
}

export interface ShelfSettings {
  layout?: ProductListLayoutEnum
  style?: AreaStyle
  card?: CardSettings
  /** Counts where `card` says nothing. */
  textAlign?: TextAlignEnum
  /** The parts that a card shows. */
  controller?: string[]
  buyStyle?: BuyStyleEnum
}

export interface ChosenGoods {
  goodsId?: Id
  productId?: Id
}

export const usualParts: string[] = Object.values(ControllerEnum)

const cartModes = {
  [BuyStyleEnum.AddIcon]: CartModeEnum.AddIcon,
  [BuyStyleEnum.CarIcon]: CartModeEnum.CartIcon,
  [BuyStyleEnum.RadiusButton]: CartModeEnum.RadiusButton,
  [BuyStyleEnum.RectButton]: CartModeEnum.RectButton,
}

export const toCartMode = (buyStyle = BuyStyleEnum.CarIcon) => cartModes[buyStyle] ?? CartModeEnum.CartIcon

export const getTitleAlignment = ({ card, textAlign }: ShelfSettings) =>
  card?.title?.style?.textAlign || textAlign || TextAlignEnum.Left

/** The ids of what the operator has chosen, in that order, as the calls take them. */
export const joinIds = <Key extends string>(entities: Partial<Record<Key, Id>>[] | undefined, key: Key) =>
  (entities ?? []).flatMap((entity) => entity[key] ?? []).join(',')
