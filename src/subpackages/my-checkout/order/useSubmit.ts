import { type RefObject, useRef } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { showPaymentFailure } from '@/features/payment/paymentFailure'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { isPageShown } from '@/platform/navigation/pageLife'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { captureException } from '@/services/errorReporter'
import { postProductBarrages, ProductBarragesType } from '@/services/goods/productBarrage'
import { postOrders } from '@/services/orders/order'
import { getCartCount } from '@/session/checkout/cart'
import { getPickUpPerson } from '@/session/checkout/pickUpPerson'
import type { Checkout } from '@/store/records/checkout'
import { dispatch, getState } from '@/store/store'

import type { PointsInput } from '../amounts/MyCheckoutPoints'
import { type CheckoutParams, getDeliveryMode, getItems } from '../checkoutFacts'
import { waitForPreparations } from '../preparations'
import { findObstacle } from './findObstacle'
import { trackOrderSubmit } from './orderTracking'
import { payOrder } from './payOrder'
import type { PlacedOrder } from './placedOrder'

interface Options {
  params?: CheckoutParams
  points: RefObject<PointsInput | null>
  onOrdered: (checkout: Checkout) => void
}

/** Visitors of the products' pages see that somebody has just bought them. */
function announce(checkout: Checkout) {
  for (const productId of new Set(getItems(checkout).map(({ goods }) => goods.productId)))
    postProductBarrages({ productId, type: ProductBarragesType.Purchase }).catch(captureException)
}

function tellFailure(error: unknown) {
  showPaymentFailure(error)
  captureException(error)
}

/** Orders and goes on to pay. One checkout makes one order: every later tap pays that one. */
export function useSubmit({ params, points, onOrdered }: Options) {
  const page = usePageInstance()
  const { orderType, shoppingListId } = usePageQuery()
  const placed = useRef<PlacedOrder>(undefined)
  const isTracked = useRef(false)
  const isShown = () => isPageShown(page.key)

  async function placeOrder(): Promise<PlacedOrder | undefined> {
    const arePointsApplied = (await points.current?.applyTyped()) ?? true
    await waitForPreparations()
    const { entity: checkout, params: storedParams } = getState().checkout
    if (!arePointsApplied || !checkout || storedParams !== params || !isShown()) return undefined

    const obstacle = findObstacle(checkout)
    if (obstacle) {
      showToast(obstacle)
      return undefined
    }
    const settled = { ...checkout, ...params, couponIds: checkout.coupons?.map(({ id }) => id) ?? [] }
    const { data: order } = await showLoadingWhile({ title: '提交中' }, () =>
      postOrders(settled, getPickUpPerson(checkout), getDeliveryMode(checkout).mode, shoppingListId),
    )
    onOrdered(checkout)
    announce(checkout)
    void dispatch(getCartCount())
    return { checkout, order, orderType }
  }

  return useAction(async () => {
    placed.current ??= await placeOrder()
    if (!placed.current) return
    const wasDue = await payOrder(placed.current, isShown)
    if (!wasDue || isTracked.current) return
    isTracked.current = true
    trackOrderSubmit(placed.current)
  }, tellFailure)
}
