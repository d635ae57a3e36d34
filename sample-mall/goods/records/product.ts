import type { Moment, Period } from '../../clock'
import type { Shop } from '../../merchants/records/shops'
import { pictureOf } from '../../pictures/addresses'

export type ProductType = 'NORMAL' | 'WEIGHT' | 'COMBINE' | 'VIRTUAL_COUPON' | 'POINTS' | 'GIFT'

/** One specification of a product. What it leaves out is as the product says. */
export interface Variant {
  /** One for each of the product's attributes, in their order. */
  options: string[]
  price?: number
  stock?: number
  thing?: string
  /** As the product, but white. */
  isUndyed?: boolean
}

/** What a member looks at. What is bought is one of its goods. */
export interface Product {
  id: number
  name: string
  type: ProductType
  shop: Shop
  categoryId: number
  /** Yuan a piece; of weighed goods, a kilogram. */
  price: number
  /** Of each goods at the start: pieces, or grams. */
  stock: number
  sales: number
  listedAt: Moment
  pictures: string[]
  /** The emoji that its pictures show, and perhaps a second one that tells more. */
  thing?: string
  video?: string
  description?: string
  marketPrice?: number
  /** A lower price for everybody, without an end. */
  promotionPrice?: number
  /** What a piece comes to when promotions and coupons are used in full. */
  estimate?: { price: number; condition: 'NOCONDITION' | 'MONEY' | 'QUANTITY'; value: number }
  /** The share of the price that members from this level on pay. */
  memberDiscount?: { fromLevel: number; rate: number }
  attributes?: string[]
  variants?: Variant[]
  /** Where it is not sold at every counter of its shop. */
  subsiteIds?: number[]
  /** For each member. */
  limit?: number
  minimum?: number
  weight?: { step: number; unit: 'G' | 'KG' }
  parts?: { productId: number; quantity: number }[]
  /** The coupon that it sells. */
  couponRuleId?: number
  /** What it costs in points, beside its price. */
  points?: number
  saleTime?: Partial<Period>
  watermark?: string
  isCrossBorder?: boolean
  isTrial?: boolean
  isOffShelf?: boolean
  /** Only the page of its promotion lists it: no search, category or shelf does. */
  isPromotionOnly?: boolean
}

const listedFirst = Date.now() - 200 * 86_400_000

/** What the shops say of their goods, by category. */
const pitches: Record<number, string> = {
  7: '买下即入券包，到店出示券码就能用。',
  111: '咖啡师每天在吧台喝的、用的，就是这一款。',
  112: '茶师傅每天早上先试一杯，满意了才上架。',
  121: '清晨开烤，用的是动物奶油和天然酵母，当天吃最香。',
  122: '店员去过产地，自己尝过才进的货。',
  131: '凌晨采摘，上午到店。收到有坏果，拍张照片就赔。',
  132: '全程冷链，当天到店。到家后请尽快冷藏。',
  211: '面料越穿越软。到店试穿，店员帮你搭一身。',
  212: '裙摆和裤长都可以在店里免费修改，当天能取。',
  221: '走一整天也不磨脚。七天内不合适，带来换一双。',
  222: '用得越久越顺手，终身免费保养。',
  223: '附鉴定证书和礼盒，终身免费清洗。',
  311: '质地清爽，敏感肌也能用。到店可以先测肤、再试用。',
  312: '上脸一整天也不掉色，专柜可以免费试妆。',
  411: '花艺师当天剪枝、当天扎好，附一张养护卡。',
  412: '点上一小时，整间屋子都安静下来。',
  421: '看着简单，用着顺手。大件免费送货上门并安装。',
  511: '通过儿童安全检测，拆开就能玩。送礼可以免费包装。',
  512: '书店店员自己也在用的一件，扉页可以代写赠言。',
  611: '门店有样机，随便试。全国联保一年。',
  621: '店里的向导自己也在用，周末可以先租后买。',
}

export function product(
  id: number,
  name: string,
  thing: string | undefined,
  price: number,
  shop: Shop,
  categoryId: number,
  more: Partial<Product> = {},
): Product {
  const scatter = (id * 7919) % 997
  return {
    id,
    name,
    thing,
    price,
    shop,
    categoryId,
    type: 'NORMAL',
    stock: 200,
    sales: scatter,
    listedAt: listedFirst + (scatter % 199) * 86_400_000,
    pictures: thing
      ? [
          pictureOf('goods', { thing }),
          pictureOf('photo', { things: thing, room: 'cream', width: 600, height: 600 }),
          pictureOf('photo', { things: thing, room: 'green', width: 600, height: 600 }),
        ]
      : [],
    description: thing && pitches[categoryId],
    ...more,
  }
}
