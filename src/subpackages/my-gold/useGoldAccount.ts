import { formatPointAmount } from '@/common/pure/prices'
import { useLoad } from '@/components/hooks/useLoad'
import { getMineGoldAccounts } from '@/services/points/gold'
import { requestErrorHandler } from '@/session/requestErrorHandler'

/** The member's gold. Until it is read, the balance is the one that the page before has shown. */
export function useGoldAccount(isReady: boolean, shownBefore?: string) {
  const { data, loading, failed, reload } = useLoad(
    isReady && (async () => (await getMineGoldAccounts()).data ?? { balance: 0, name: null }),
    [],
    requestErrorHandler,
  )
  return {
    balance: data?.balance ?? (shownBefore ? formatPointAmount(shownBefore) : data?.balance),
    name: data || failed ? data?.name || '金币' : undefined,
    isFirstLoad: loading && !data,
    failed,
    reload,
  }
}
