import { useNamedSubsite } from '@/features/mall/useNamedSubsite'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { useStore } from '@/store/store'

/** Whether a page may load an account: a member is there, and the mall that its address names has become current. */
export function useAccountReady() {
  const { subsiteId } = usePageQuery()
  const current = useStore((state) => state.subsite.entity?.id)
  const isLoggedIn = useLoginNeeded()
  useNamedSubsite(subsiteId)
  return isLoggedIn && (!subsiteId || Number(subsiteId) === current)
}
