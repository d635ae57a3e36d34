import { useEffect, useState } from 'react'

import type { PagedRows } from '@/components/hooks/usePagedList'
import { useLatest } from '@/platform/useLatest'
import { getMallActivityicketPurchaseInfos } from '@/services/activities/mallActivity'
import { captureException } from '@/services/errorReporter'
import type { MallActivityDetail } from '@/store/records/mallActivity'

/**
 * Gives the activities of a list their `ticketPurchaseInfo`, with one call for each page that comes. The rows show
 * meanwhile, and stay as they are where the call fails. For these it gives another try.
 */
export function usePurchaseInfos(
  { rows, changeRow }: PagedRows<MallActivityDetail>,
  ignoreServiceError?: boolean,
) {
  // By record and not by id: a list that starts anew, for example at a login, is asked for anew.
  const [asked] = useState(() => new WeakSet<MallActivityDetail>())
  const [failed, setFailed] = useState<MallActivityDetail[]>([])

  const join = useLatest(async (fresh: MallActivityDetail[]) => {
    try {
      const ids = fresh.map(({ id }) => id).join(',')
      const { data: infos } = await getMallActivityicketPurchaseInfos(ids, ignoreServiceError)
      changeRow(
        (row) => fresh.includes(row),
        (row) => {
          const info = infos.find(({ id }) => String(id) === String(row.id))
          const joined = info ? { ...row, ticketPurchaseInfo: info } : row
          asked.add(joined)
          return joined
        },
      )
    } catch (error) {
      captureException(error)
      setFailed((last) => [...last, ...fresh])
    }
  })

  useEffect(() => {
    const fresh = rows.filter((row) => !asked.has(row))
    if (fresh.length === 0) return
    for (const row of fresh) asked.add(row)
    void join(fresh)
  }, [rows, asked, join])

  const missing = rows.filter((row) => failed.includes(row))
  if (missing.length === 0) return undefined
  return () => {
    setFailed([])
    return join(missing)
  }
}
