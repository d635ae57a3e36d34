/*
 * Settles on a single way of sale for goods that may qualify for several, by testing them in a
 * fixed order.
 */
import { ActivityMode } from '@/common/enums/product'
import { findGroupBuyingOffer } from '@/features/goods/goodsPromotion'
import type { ProductGroupBuying } from '@/services/goods/productDetail'
import type { PresaleActivity } from '@/services/promotions/presale'
import type { Goods } from '@/store/records/goods'

/** The way in which a coupon product is sold. */
export enum Tag {
  Normal = 'normal',
  Vip = 'vip',
  Flash = 'flash',
  RushingBuying = 'rushingBuying',
  Presell = 'presell',
  GroupBuying = 'groupBuying',
}

export function getTag(
  goods: Goods,
  groupBuying?: ProductGroupBuying | null,
  presale?: PresaleActivity | null,
) {
  // The first match wins: goods with both a group offer and a flash sale are tagged GroupBuying.
  if (findGroupBuyingOffer(goods, groupBuying)) return Tag.GroupBuying
  if (goods.flashSale) return Tag.Flash
  // A presale ends the choice here, so a member discount counts only without one.
  if (presale) return presale.mode === ActivityMode.FullPayment ? Tag.Presell : Tag.RushingBuying
  return goods.memberCardLevelDiscount ? Tag.Vip : Tag.Normal
}
