import { PromotionTypeEnum, RewardTypeEnum } from '@/common/enums/product'

import { type Answer, get, type Id, post, put } from '../client'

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
  get('/NUBRA-CART/front/crossborder_trade_config')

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
