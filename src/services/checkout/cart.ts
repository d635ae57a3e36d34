import { PromotionTypeEnum, RewardTypeEnum } from '@/common/enums/product'
import type { CartItemPlace, ShoppingCart } from '@/store/records/cart'

import { type Answer, get, type Id, inQuiet, post, put } from '../client'

interface NewCartItem {
  goods_id: Id
  quantity: number
  /** The live room in which the member found the goods. */
  room_id?: Id
}

interface CartItemChange {
  cartId: Id
  basketId: Id
  itemId: Id
  goodsId: Id
  quantity: number
}

/** The presents that the member takes of those a promotion offers; quantity 0 leaves one out. */
interface ChosenPresents {
  cartId: Id
  basketId: Id
  itemId: Id
  ruleId: Id
  presentIds: Id[]
  presentItemIds: number[]
  quantities: number[]
}

/** An item whose goods the back end has left out is bought all the same. So it stands in its list, without a name. */
export const withGoods = <Item extends { goods: object }>(items?: Item[] | null): Item[] =>
  (items ?? []).map((item) => ({ ...item, goods: item.goods ?? {} }))

/** The back end leaves empty lists out, and the whole cart of a member who has never put anything in. */
const withLists = (cart: Partial<ShoppingCart> | null): ShoppingCart => ({
  ...cart,
  carts: (cart?.carts ?? []).map((group) => ({
    ...group,
    baskets: (group.baskets ?? []).map((basket) => ({
      ...basket,
      basketItems: withGoods(basket.basketItems),
    })),
  })),
})

export const getFrontCartsMine = (): Answer<ShoppingCart> =>
  get('/NUBRA-CART/front/carts/mine').then((response) => ({ ...response, data: withLists(response.data) }))

/** The pieces in the cart; a weighed item is one. It is only a badge: its failure must not look like that of an order. */
export const getFrontCartsMineCount = (): Answer<number | null> =>
  get('/NUBRA-CART/front/carts/mine/count', undefined, inQuiet)

export const deleteFrontCartsMineItems = (items: CartItemPlace[]): Answer =>
  post('/NUBRA-CART/front/carts/mine/items/batch_delete', { items })

export const putFrontCartsMineSelection = (items: CartItemPlace[], selected: boolean): Answer =>
  put('/NUBRA-CART/front/carts/mine/items/selection', { items, selected })

export const addCart = (goods: NewCartItem): Answer =>
  post('/NUBRA-CART/front/carts/mine/baskets/items', goods)

export const postFrontCartsMineBasketsItems = ({ goods }: { goods: NewCartItem }): Answer => addCart(goods)

/** A promotion of one item keeps its presents with the item, any other with the basket. */
export const putPresents = (
  { cartId, basketId, itemId, ...choice }: ChosenPresents,
  promotionType: PromotionTypeEnum,
): Answer =>
  promotionType === PromotionTypeEnum.Single
    ? put('/NUBRA-CART/front/carts/{cartId}/baskets/{basketId}/items/{itemId}/presents', choice, {
        cartId,
        basketId,
        itemId,
      })
    : put('/NUBRA-CART/front/carts/{cartId}/baskets/{basketId}/presents', choice, { cartId, basketId })

export const putCartsBasketsItemsQuantity = ({ goodsId, quantity, ...item }: CartItemChange): Answer =>
  put(
    '/NUBRA-CART/front/carts/{cartId}/baskets/{basketId}/items/{itemId}/quantity',
    { goodsId, quantity },
    item,
  )

/** Turns an item into other goods of the same product. */
export const putFrontCartsBasketsItem = ({ goodsId, quantity, ...item }: CartItemChange): Answer =>
  put('/NUBRA-CART/front/carts/{cartId}/baskets/{basketId}/items/{itemId}', { goodsId, quantity }, item)

/** `onceTradeQuota`: the most yuan that the customs let pass in one order. */
export const getCrossborderTradeConfig = (): Answer<{ onceTradeQuota: number }> =>
  get('/NUBRA-CART/front/crossborder_trade_config', undefined, { ignoreNetworkError: true })

/** The tag of a promotion. Some kinds have a mark of their own to show; where nothing is left, no tag shows. */
export function getTagByRewardType(rewardType: RewardTypeEnum, mark = '') {
  const tags: Partial<Record<RewardTypeEnum, string>> = {
    [RewardTypeEnum.SendPresent]: '满赠',
    [RewardTypeEnum.WithAdditional]: '换购',
    [RewardTypeEnum.SubtractMoney]: mark || '满减',
    [RewardTypeEnum.MoneyNth]: '第N件优惠',
    [RewardTypeEnum.SendPoint]: '购物得积分',
    [RewardTypeEnum.FixedPrice]: mark || '打包一口价',
  }
  return tags[rewardType] ?? mark
}
