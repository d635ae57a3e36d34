import { useMemo, useState } from 'react'

import { BtnStatusEnum, ProductPricingType } from '@/common/enums/product'
import { debounce } from '@/common/pure/callLimits'
import { useAction } from '@/components/hooks/useAction'
import { GoodsPromotionType } from '@/features/goods/goodsPromotion'
import { getReserveRound } from '@/features/goods/promotionRows'
import { addToCart, buyCouponInGroup, buyInGroup, buyNow } from '@/features/goods/purchase/purchaseFlows'
import { remindOfSale } from '@/features/goods/purchase/remindOfSale'
import { reservePresale } from '@/features/goods/purchase/reservePresale'
import { StyleSelectorType } from '@/features/goods/selector/StyleSelectorType'
import { usePageEvents } from '@/platform/navigation/PageHost'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { useLatest } from '@/platform/useLatest'
import { captureException } from '@/services/errorReporter'
import { deleteFavorites, postFavorites } from '@/services/goods/favorite'
import { checkOutCoupon } from '@/session/checkout/buy'
import { checkLoginByTenant } from '@/session/login/loginPage'
import type { Goods } from '@/store/records/goods'
import { checkLogin } from '@/store/selectors'

import type { BuyAction } from './buttonSets'
import { type FeedFlowProductState, findPresale, getFavoriteStatus } from './feedProduct'
import type { ChangeProduct } from './useFeedProducts'

/** What an item can ask of the page. Both stay the same functions. */
export interface FeedActions {
  onBuy: (product: FeedFlowProductState, action: BuyAction) => void
  onChangeFavoriteStatus: (product: FeedFlowProductState) => void
}

const FAVOURITE_WAIT = 300

/** Turns the taps of the feed into purchases, one at a time. The popup is for `current`, the product on screen. */
export function useFeedActions(current: FeedFlowProductState | undefined, change: ChangeProduct) {
  const { room_id: roomId } = usePageQuery()
  const [popupType, setPopupType] = useState<StyleSelectorType>()
  const closePopup = () => setPopupType(undefined)
  const { run: purchase } = useAction((flow: () => Promise<unknown>) => flow())

  const refreshFavoriteStatus = ({ key, detail }: FeedFlowProductState) =>
    change(key, async () => ({ favorite: await getFavoriteStatus(detail.good) }))
  const refreshPresale = ({ key, detail }: FeedFlowProductState) =>
    change(key, async () => ({ presaleActivity: await findPresale(detail.good.id) }))

  const { run: toggleFavorite } = useAction(async (product: FeedFlowProductState) => {
    if (!checkLoginByTenant() || product.favorite === undefined) return
    const { id } = product.detail.good
    await (product.favorite ? deleteFavorites({ id }) : postFavorites({ goods_id: id }))
    await refreshFavoriteStatus(product)
  }, captureException)

  function onPresellBuy(product: FeedFlowProductState) {
    const { presaleActivity: presale, detail } = product
    const status = getReserveRound(presale)?.roundStatus.btnStatus
    if (status === BtnStatusEnum.BuyNow) setPopupType(StyleSelectorType.Buy)
    if (status === BtnStatusEnum.Reserving && presale)
      void purchase(async () => (await reservePresale(detail.good.id, presale)) && refreshPresale(product))
  }

  const onBuy = useLatest((product: FeedFlowProductState, action: BuyAction) => {
    const { detail, groupBuyingInfo } = product
    const { good } = detail
    if (action === 'presale') onPresellBuy(product)
    else if (action === 'remind') void purchase(() => remindOfSale(good, detail))
    else if (action === 'coupon')
      void purchase(() => showLoadingWhile({ title: '提交中' }, () => checkOutCoupon(good.id)))
    else if (action !== 'couponGroup') setPopupType(action)
    else if (groupBuyingInfo) void purchase(() => buyCouponInGroup(good.id, groupBuyingInfo))
  })

  const onGroupBuyingConfirm = (goods: Goods, quantity: number) =>
    void purchase(async () => {
      if (!current?.groupBuyingInfo) return
      const { detail, groupBuyingInfo } = current
      if (detail.type !== ProductPricingType.VirtualCoupon)
        await buyInGroup(goods.id, quantity, groupBuyingInfo)
      else if (!(await buyCouponInGroup(detail.good.id, groupBuyingInfo)) && checkLogin()) return
      closePopup()
    })

  function onConfirm(goods: Goods, quantity: number, type = popupType) {
    if (type === StyleSelectorType.Group) return onGroupBuyingConfirm(goods, quantity)
    closePopup()
    if (!current || type === StyleSelectorType.None) return
    const { groupBuyingInfo, promotionType, activityInfo } = current
    const reservedIn =
      promotionType === GoodsPromotionType.Reserve ? activityInfo?.presaleActivityId : undefined
    void purchase(async () => {
      if (type !== StyleSelectorType.Cart) await buyNow(goods, quantity, { groupBuyingInfo, reservedIn })
      else if (await addToCart(goods, quantity, roomId)) showToast({ title: '添加成功', icon: 'success' })
    })
  }

  usePageEvents({
    // The member may have kept or reserved the product on its own page.
    show() {
      if (current?.favorite === undefined) return
      refreshFavoriteStatus(current).catch(captureException)
      if (current.presaleActivity) refreshPresale(current).catch(captureException)
    },
  })

  const actions = useMemo<FeedActions>(
    () => ({ onBuy, onChangeFavoriteStatus: debounce(toggleFavorite, FAVOURITE_WAIT) }),
    [onBuy, toggleFavorite],
  )
  const popup = popupType && {
    styleSelectorType: popupType,
    onConfirm,
    onGroupBuyingConfirm,
    onClose: closePopup,
  }
  return { actions, popup }
}
