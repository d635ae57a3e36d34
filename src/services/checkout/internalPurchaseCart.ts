import type { ServiceResponse } from '../client'

interface ServerGoods {
  id: number
  availableStock: number
  styleId: number
  productId: number
  name: string
  subSiteId: number
  activityTags?: unknown[]
  goodsTags?: unknown[]
  minimumOrderQuantity?: number
  type: string
  combineItems?: unknown[]
  displayUnit?: string
  stepValue?: number
  saleTime?: unknown
  crossborderProduct?: boolean
  trialProduct?: boolean
}

interface ServerItem {
  id: number
  quantity: number
  addtime: string
  executePrice: number
  executePointPrice?: number
  afterFoldingPrice?: number
  dealAmount: number
  dealPointAmount?: number
  select: boolean
  /** 0: it can no longer be bought. */
  status: number
  invalidMessage?: string
  thumbUrl: string
  goods: ServerGoods
  rewards?: unknown[]
  groupBuyingSign?: boolean
  memberCardLevel?: object
  discount?: number
}

interface ServerBasket {
  id: number
  merchantName: string
  merchantType: string
  basketItems: Record<string, ServerItem>
  promotions: Record<string, unknown>
  rewards?: unknown[]
  shortRewards: Record<string, unknown>
}

/** The cart as the back end of internal purchase knows it, with its entries under their ids. */
export interface ServerInternalPurchaseCart {
  /** Holds the mall's id, between a "#" and a "_". */
  cartId: string
  /** The mall's name. */
  cartName: string
  format: string
  basketMap: Record<string, ServerBasket>
  memberCardLevel?: object
  payableAmount: number
  selectTotalQuantity: number
  totalAmountDiscount: number
  totalQuantity: number
  validTotalQuantity: number
  totalAmount: number
}

function subsiteIdOf(cartId: string) {
  const [, id] = /^[^#]*#(\d+)_/.exec(cartId) ?? []
  if (!id) throw new Error(`The cart "${cartId}" names no mall`)
  return Number(id)
}

const transformGoodsModel = (goods: ServerGoods, { memberCardLevel, discount }: ServerItem) => ({
  id: String(goods.id),
  merchant: { code: '', id: '', name: '', type: '', subsiteName: '' },
  stock: goods.availableStock,
  // The cart shows the prices of the item instead.
  salesPrice: '1',
  marketPrice: '1',
  productStyleId: String(goods.styleId),
  specifications: [],
  productId: goods.productId,
  saleCount: 0,
  isDefault: false,
  name: goods.name,
  subsiteId: String(goods.subSiteId),
  price: [],
  memberCardLevelDiscount: memberCardLevel && { discount: String(discount), ...memberCardLevel },
  activityTags: goods.activityTags,
  goodsTags: goods.goodsTags,
  minimumOrderQuantity: goods.minimumOrderQuantity,
  type: goods.type,
  combineItems: goods.combineItems,
  displayUnit: goods.displayUnit,
  stepValue: goods.stepValue,
  saleTime: goods.saleTime,
  crossborderProduct: goods.crossborderProduct,
  trialProduct: goods.trialProduct,
})

const transformBasketItemModel = (item: ServerItem) => ({
  id: String(item.id),
  quantity: item.quantity,
  addTime: item.addtime,
  executePrice: item.executePrice,
  executePointPrice: item.executePointPrice,
  afterFoldingPrice: item.afterFoldingPrice,
  dealAmount: item.dealAmount,
  dealPointAmount: item.dealPointAmount,
  isSelected: item.select,
  isInvalid: item.status === 0,
  invalidMessage: item.invalidMessage,
  thumbUrl: item.thumbUrl,
  goods: transformGoodsModel(item.goods, item),
  rewards: item.rewards,
  groupBuying: item.groupBuyingSign,
  memberCardLevel: item.memberCardLevel,
  discount: item.discount,
})

export const transformInternalPurchaseBasket = (basket: ServerBasket) => ({
  id: String(basket.id),
  merchant: { name: basket.merchantName, type: basket.merchantType },
  basketItems: Object.values(basket.basketItems).map(transformBasketItemModel),
  promotions: Object.values(basket.promotions),
  rewards: basket.rewards,
  shortRewards: Object.values(basket.shortRewards),
})

/** The cart as the pages of the ordinary cart draw it. */
export const transformInternalPurchaseCart = ({
  data,
  ...response
}: ServiceResponse<ServerInternalPurchaseCart>) => ({
  ...response,
  data: {
    carts: [
      {
        cartId: data.cartId,
        cartName: data.cartName,
        format: data.format,
        baskets: Object.values(data.basketMap).map(transformInternalPurchaseBasket),
        memberCardLevel: data.memberCardLevel,
        hash: '',
        subsite: { id: subsiteIdOf(data.cartId), subsiteName: data.cartName },
      },
    ],
    payableAmount: data.payableAmount,
    selectedTotalQuantity: data.selectTotalQuantity,
    totalAmountDiscount: data.totalAmountDiscount,
    totalQuantity: data.totalQuantity,
    validTotalQuantity: data.validTotalQuantity,
    totalAmount: data.totalAmount,
  },
})
