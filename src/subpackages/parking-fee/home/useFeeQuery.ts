import { sleep } from '@/common/pure/promises'
import { useAction } from '@/components/hooks/useAction'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { postFrontCarparkCheckouts } from '@/services/parking/carpark'
import { isRefusal } from '@/services/request/errorMessages'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { openFeeCheckout } from '../parkingPages'

const LOCK_TIME = 1000

/** Asks what a car owes and opens the checkout: one query at a time, and none in the second after one that failed. */
export const useFeeQuery = () =>
  useAction(async (carNumber: string, plate: 'typed' | 'bound') => {
    const ask = () => postFrontCarparkCheckouts({ carNumber, usePointDiscount: false })
    try {
      if (plate === 'bound') {
        await showLoadingWhile({ title: '加载中' }, ask)
        return () => openFeeCheckout({ carNumber })
      }
      const { subsiteCarparkSystemId } = (await ask()).data
      return () => openFeeCheckout({ carNumber, subsiteCarparkSystemId })
    } catch (error) {
      // Without a network, nobody knows whether something is owed.
      requestErrorHandler(error, isRefusal(error) ? '暂无缴费信息' : undefined)
      await sleep(LOCK_TIME)
    }
  }).run
