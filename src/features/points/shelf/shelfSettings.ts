import type { TextStyle } from 'react-native'

import type { CardStyle } from '@/features/goods/card/Card'
import type { CartModeEnum, SoldoutEnum } from '@/features/goods/card/cardEnums'
import type { PanelPicture } from '@/features/goods/card/TallPanel'

import type { ProductListLayoutEnum } from './creditEnums'

type Styled<Style> = { style?: Style | null } | null

/** How an operator has set up a points shelf. The lengths are design pixels. */
export interface ShelfSettings {
  style?: {
    paddingTop?: number
    paddingRight?: number
    paddingBottom?: number
    paddingLeft?: number
    backgroundColor?: string
    backgroundImage?: string
  } | null
  cardLayout?: ProductListLayoutEnum | null
  card?: {
    style?: CardStyle | null
    addToCartButton?: { text?: string | null; style?: { backgroundColor?: string | null } | null } | null
    price?: Styled<Pick<TextStyle, 'fontWeight'> & { color?: string }>
    marketPrice?: Styled<{ color?: string }>
    title?: Styled<{ fontWeight?: 'normal' | 'bold'; textAlign?: 'left' | 'center'; color?: string }>
    ratio?: number | null
    merch?: Styled<PanelPicture & { borderRadius?: number | null }>
  } | null
  soldout?: SoldoutEnum | null
  buyStyle?: CartModeEnum | null
  /** Values of `CreditControllerEnum`. */
  controller?: string[] | null
  /** "default" on the page that stands in where the operator has designed no points shop. */
  pagesType?: string | null
}
