import { useMemo } from 'react'

import { useLoad } from '@/components/useLoad'
import { usePageInstance } from '@/platform/PageHost'
import { captureException } from '@/services/errorReporter'
import { getPageSubsites } from '@/services/page'

/** The malls that the page is for: the one that its link names, or else those that the operator chose for it. */
export function usePageSubsites(isWanted = true) {
  const { id = '', subsiteId } = usePageInstance().params
  const named = useMemo(() => (subsiteId ? [Number(subsiteId)] : undefined), [subsiteId])
  const load = async () => (await getPageSubsites(id)).data.map((subsite) => subsite.id)
  const { data } = useLoad(isWanted && !named && load, [id], captureException)
  return named ?? data
}
