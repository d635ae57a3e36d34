import type { Operator } from './document'

interface Shelf {
  /** 0 one card a row, 1 two, 2 three, 3 a list, 4 a row that scrolls. */
  layout?: 0 | 1 | 2 | 3 | 4
  style?: object
  card?: object
  textAlign?: 'left' | 'center'
  controller?: string[]
  /** 0 a plus, 1 a cart, 2 a round button with words, 3 a square one. */
  buyStyle?: 0 | 1 | 2 | 3
}

type Goods = { goodsId: number; productId: number }[]
type Chosen = { id: number; showDate?: [first: number, last: number] }[]

interface ChosenShelf extends Shelf {
  entities: Goods
  soldout?: boolean
  showCountdownToSale?: boolean
  componentsTitle?: string
}

/** What the shelves of goods and the coupon block are configured with. */
export interface ShelfBlocks {
  products: ChosenShelf
  /** Coupons for sale. */
  virtualProducts: ChosenShelf
  /** Goods that are paid in full before they are there. */
  fullPayment: ChosenShelf
  virtualCategoryProducts: Shelf & { entities: Chosen }
  flashSale: Shelf & { mode: 'auto' | 'custom'; entities?: Goods; soldout?: boolean }
  bargainActivity: Shelf & { entities: Chosen }
  collage: Omit<Shelf, 'layout'> & { cardLayout: Shelf['layout']; entities: Goods; operator?: Operator }
  merchantProduct: Pick<Shelf, 'layout' | 'style' | 'controller'> & {
    /** 0 loads page after page, 1 shows `showProductCount`. */
    mode: 0 | 1
    showProductCount?: number
    sortType?: number
    product?: object
  }
  merchShelf: Pick<Shelf, 'style' | 'controller'> & {
    merch: { entities: Goods; switch: 'on' | 'off'; operator?: Operator; style: object; price?: object }
    /** 0 a cart, 1 a plus. */
    buyStyle?: 0 | 1
    marginImage?: number
  }
  lotteryCodeList: { entities: Chosen; layout: 0 | 1; style: object; containerStyle: object }
  coupon: {
    type: 'ticket' | 'package' | 'activity'
    mode: 'auto' | 'custom'
    entities?: Chosen
    couponActivityEntities?: Chosen
    /** 0 a list, 1 a grid, 2 a strip. */
    layout: 0 | 1 | 2
    /** Of the list: 0 with goods, 1 with one picture, 2 with none. */
    cardStyle?: 0 | 1 | 2
    style?: object
    innerElements?: { style: { color: string } }
    controller?: ('expireTime' | 'description')[]
    limitShow?: { enabled: boolean; label: string }
    activityCountdown?: boolean
  }
}
