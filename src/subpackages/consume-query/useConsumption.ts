import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { captureException } from '@/services/errorReporter'
import {
  getConsumptionPriceRecords,
  getConsumptionRecords,
  type Period,
} from '@/services/receipts/consumption'
import { requestErrorHandler } from '@/session/requestErrorHandler'

const perPage = 10

/** The purchases of a period and their sum. */
export function useConsumption(period: Period, isReady: boolean) {
  async function loadPage(page: number) {
    try {
      return (await getConsumptionRecords({ ...period, page, perPage })).data
    } catch (error) {
      // A later page is simply asked for again.
      if (page === 1) requestErrorHandler(error)
      throw error
    }
  }
  const records = usePagedList(isReady && loadPage, [period], captureException, { perPage })
  const total = useLoad(
    isReady && (async () => (await getConsumptionPriceRecords(period)).data?.amount ?? 0),
    [period],
    requestErrorHandler,
  )
  useLoadingIndicator(records.loading)

  return {
    records: {
      ...records,
      onRefresh: async () => void (await Promise.all([records.onRefresh(), total.reload()])),
    },
    totalAmount: total.failed || total.loading ? (total.data ?? '--') : (total.data ?? 0),
  }
}
