import { useMemo, useState } from 'react'

import { memoizeRequest } from '@/common/pure/callLimits'
import { usePageEvents, usePageInstance } from '@/platform/navigation/PageHost'
import { captureException } from '@/services/errorReporter'
import { getPageSubsites } from '@/services/mall/page'

/** The malls that the page is for: the one that its link names, or else those that the operator chose for it. */
export function usePageSubsites() {
  const { id = '', subsiteId } = usePageInstance().params
  const named = useMemo(() => (subsiteId ? [Number(subsiteId)] : undefined), [subsiteId])
  const [chosen, setChosen] = useState<number[]>()
  const [load] = useState(() =>
    memoizeRequest(async () => setChosen((await getPageSubsites(id)).data.map((subsite) => subsite.id))),
  )
  usePageEvents({
    show() {
      if (!named && !chosen) load().catch(captureException)
    },
  })
  return named ?? chosen
}
