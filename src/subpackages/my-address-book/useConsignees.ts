import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { getConsignee } from '@/session/checkout/consignee'
import { dispatch, useStore } from '@/store/store'

/** The member's addresses, which are loaded while the store holds none. */
export function useConsignees() {
  const consignees = useStore((state) => state.consignee.entities)
  const isLoggedIn = useLoginNeeded()
  const { data: isLoaded, loading, reload } = useLoadOnShow(isLoggedIn && (() => dispatch(getConsignee())))
  const isEmpty = consignees.length === 0
  return { consignees, loading: isEmpty && loading, failed: isEmpty && isLoaded === false, reload }
}
