import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { captureException } from '@/services/errorReporter'
import { getPosReceiptsMine } from '@/services/receipts/posReceipt'
import { getServerMessage, requestErrorHandler } from '@/session/requestErrorHandler'

const perPage = 10

function tellFailure(error: unknown) {
  // So the back end words a failure that it has no words for.
  if (getServerMessage(error) !== 'null') requestErrorHandler(error)
}

/** The member's till receipts, and a way to load one of them anew in its place. */
export function useReceipts() {
  const list = usePagedList(
    useIsLoggedIn() && (async (page) => (await getPosReceiptsMine({ page, perPage })).data.result ?? []),
    [],
    tellFailure,
    { perPage },
  )
  useLoadingIndicator(list.loading)

  async function refreshItem(posReceiptNo: string) {
    if (!posReceiptNo) return
    try {
      const fresh = (await getPosReceiptsMine({ page: 1, perPage: 1, posReceiptNo })).data.result?.at(-1)
      if (!fresh) return
      list.changeRow(
        (row) => row.posReceiptNo === posReceiptNo,
        () => fresh,
      )
    } catch (error) {
      captureException(error)
    }
  }

  return { list, refreshItem }
}
