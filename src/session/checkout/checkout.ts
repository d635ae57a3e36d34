import { eventCenter } from '@/platform/events'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { putCheckout } from '@/services/checkout/checkout'
import { captureException } from '@/services/errorReporter'
import { Events } from '@/store/events'
import { CHECKOUT_SAVE } from '@/store/slices/checkout'
import type { Deferred } from '@/store/store'

import { rememberCurrent } from '../rememberCurrent'
import { requestErrorHandler } from '../requestErrorHandler'

/** Prices the open checkout again for another delivery address. Points and coupons are chosen anew. */
export const updateConsignees =
  (consigneeId: number): Deferred<Promise<void>> =>
  async (dispatch, getState) => {
    const { entity, params } = getState().checkout
    if (!entity) return
    const userConsumedPoints = entity.pointDeductionInfo ? 0 : entity.userConsumedPoints
    const isCurrent = rememberCurrent('member')
    const changed = { ...entity, userConsumedPoints, coupons: [] }
    try {
      const { data } = await showLoadingWhile({ title: '加载中', mask: true }, () =>
        putCheckout(changed, { ...params, consigneeId }),
      )
      // A checkout that was left meanwhile stays closed.
      if (!isCurrent() || !getState().checkout.entity) return
      dispatch({ type: CHECKOUT_SAVE, payload: data })
      eventCenter.trigger(Events.OptimalCouponsChange)
    } catch (error) {
      requestErrorHandler(error, '异常')
      captureException(error)
    }
  }
