import { useMemo } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { usePageEvents } from '@/platform/navigation/PageHost'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { getPageSubsites } from '@/services/mall/page'

/**
 * The malls that the page is for: the one that its link names, or else those that the operator chose for it.
 * `null` when the answer holds no list. A page whose address has no `id` gives that of its design, or `null` when
 * there is none to ask about.
 */
export function usePageSubsites(pageId?: Id | null) {
  const { id: ownId = '', subsiteId } = usePageQuery()
  const id = pageId ?? ownId
  const named = useMemo(() => (subsiteId ? [Number(subsiteId)] : undefined), [subsiteId])
  const load = async () => (await getPageSubsites(id)).data?.map((subsite) => subsite.id) ?? null
  const chosen = useLoad(!named && pageId !== null && load, [id], captureException, { keep: true })
  usePageEvents({ show: () => void (chosen.failed && chosen.reload()) })
  return { ...chosen, subsiteIds: named ?? chosen.data }
}
