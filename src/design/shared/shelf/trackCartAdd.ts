/*
 * Reports goods added to the cart to the analytics, joining what the caller knows with the mall's
 * name and the cart's count.
 */
import type { Id } from '@/services/client'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { getState } from '@/store/store'

interface Added {
  goodsCode: Id
  goodsName: string
  shopName: string
  /** The name of the price that applies. */
  priceName?: string | null
}

export const getTrackedMallName = () => Sensors.subsite?.name ?? ''

/**
 * The count is read at the moment of the call, so it depends on whether the store has been updated
 * by then. The quantity is fixed at 1.
 */
export const trackCartAdd = ({ priceName, ...added }: Added) =>
  Sensors.track(SensorsEvent.CartAdd, {
    ...added,
    goodsQuantity: 1,
    activityType: priceName?.includes('秒杀') ? '秒杀' : '',
    addcartAmount: getState().carts.count ?? 0,
    shopOrgname: getTrackedMallName(),
  })
