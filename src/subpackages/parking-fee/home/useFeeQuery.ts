import { sleep } from '@/common/pure/promises'
import { useAction } from '@/components/hooks/useAction'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { postFrontCarparkCheckouts } from '@/services/parking/carpark'
import { reportAndTell } from '@/session/reportAndTell'

import { openParkingPage } from '../parkingPages'

const LOCK_TIME = 1000

const ask = (carNumber: string) => postFrontCarparkCheckouts({ carNumber, usePointDiscount: false })

async function queryTyped(carNumber: string) {
  const { subsiteCarparkSystemId } = (await ask(carNumber)).data
  openParkingPage('checkout', { carNumber, subsiteCarparkSystemId: subsiteCarparkSystemId ?? undefined })
}

async function queryBound(carNumber: string) {
  await showLoadingWhile({ title: '加载中' }, () => ask(carNumber))
  openParkingPage('checkout', { carNumber })
}

/** Asks what a car owes and opens the checkout: one query at a time, and none in the second after it. */
export const useFeeQuery = () =>
  useAction(async (carNumber: string, plate: 'typed' | 'bound') => {
    try {
      await (plate === 'typed' ? queryTyped : queryBound)(carNumber)
    } catch (error) {
      reportAndTell(error, '暂无缴费信息')
    }
    await sleep(LOCK_TIME)
  }).run
