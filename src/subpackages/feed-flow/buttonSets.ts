import { ActivityMode, ProductPricingType } from '@/common/enums/product'
import { BtnType, findGroupBuyingOffer } from '@/features/goods/goodsPromotion'
import { describeReserveButton, getBtnType, isKeptForFlashSale } from '@/features/goods/purchase/buttonSets'
import type { SalePhase } from '@/features/goods/purchase/useSalePhase'
import { StyleSelectorType } from '@/features/goods/selector/StyleSelectorType'
import type { Amount } from '@/store/records/goods'

import type { FeedFlowProductState } from './feedProduct'

/** A type of the selector opens the popup; the others need no choice. */
export type BuyAction = StyleSelectorType | 'presale' | 'remind' | 'coupon' | 'couponGroup'

export interface ButtonSet {
  /** What the cart icon does, where there is one. */
  cart?: BuyAction
  label: string
  price?: Amount | null
  /** Without it, the button is disabled. */
  action?: BuyAction
}

const { Cart, Buy, Group } = StyleSelectorType

export function getButtonSet(product: FeedFlowProductState, phase: SalePhase): ButtonSet {
  const { detail, groupBuyingInfo, presaleActivity } = product
  const { good } = detail
  const btnType = getBtnType({ ...detail, groupBuyingInfo }, good)
  const isAwaitingSale = phase === 'start' && Number(good.saleTime?.countDown) > 0
  const offer = findGroupBuyingOffer(good, groupBuyingInfo)
  const group = { label: '我来开团', price: offer?.groupBuyingPrice }

  if (detail.type === ProductPricingType.VirtualCoupon) {
    if (btnType === BtnType.GroupBuying && !isAwaitingSale)
      return { ...group, cart: good.shelfStatus ? 'coupon' : undefined, action: 'couponGroup' }
    if (btnType === BtnType.Soldout) return { label: '商品已售罄' }
    if (phase === 'start') return { label: '提醒我', action: 'remind' }
    if (good.saleTime?.salesEndTime && phase === 'none') return { label: '已抢光' }
    return good.shelfStatus ? { label: '立即抢购', action: 'coupon' } : { label: '已下架' }
  }

  if (presaleActivity?.mode === ActivityMode.Reserve) {
    const { label, isEnabled } = describeReserveButton(presaleActivity.rounds?.[0])
    return { label, action: isEnabled ? 'presale' : undefined }
  }
  if (!isAwaitingSale && (btnType === BtnType.Normal || btnType === BtnType.Flash))
    return isKeptForFlashSale(good) ? { label: '即将开抢' } : { cart: Cart, label: '立即购买', action: Buy }
  if (phase === 'start') return { cart: Cart, label: '提醒我', action: 'remind' }
  if (btnType === BtnType.GroupBuying) return { ...group, cart: Buy, action: Group }
  return { label: btnType === BtnType.Soldout ? '商品已售罄' : '商品已下架' }
}
