import { useSubsiteListFailure } from '@/session/mall/subsiteListFailure'
import { useStore } from '@/store/store'

import type { OnFailure } from './onFailure'
import { type Load, type LoadOptions, useLoad } from './useLoad'

/**
 * A `useLoad` that cannot do without a mall. It waits while the start looks for one. Where the start has found none,
 * the load has failed, and `reload` has the malls looked up again.
 *
 *     const rules = useSubsiteLoad(async (subsiteId) => (await getPointRules(subsiteId)).data)
 */
export function useSubsiteLoad<Data>(
  wanted: ((subsiteId: number) => Promise<Data>) | false,
  keys?: unknown[],
  onFailure?: OnFailure,
  options?: LoadOptions,
): Load<Data> {
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  const noSubsite = useSubsiteListFailure()
  const hasSubsite = subsiteId !== undefined
  const load = useLoad(hasSubsite && wanted && (() => wanted(subsiteId)), keys, onFailure, options)
  if (hasSubsite || !wanted) return load
  if (!noSubsite) return { ...load, loading: true }
  return { ...load, failed: true, error: noSubsite.error, reload: async () => noSubsite.onRetry() }
}
