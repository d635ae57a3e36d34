import { useEffect, useEffectEvent, useRef } from 'react'

import { useIsPageShown } from '@/platform/navigation/PageHost'

import type { Load } from './useLoad'

/**
 * What an answer leads to: a dialog, a notice, a way to another page. A load only loads; this follows once for each
 * answer (and for each `update` of it), as soon as the member sees the page. Before, it would cover another.
 *
 *     const activity = useLoad(async () => (await getActivity(id)).data, [id])
 *     useAfterLoad(activity, ({ isOver }) => isOver && navigateBackIncludeHome())
 */
export function useAfterLoad<Data>(
  { data, loading }: Pick<Load<Data>, 'data' | 'loading'>,
  act: (data: Data) => unknown,
) {
  const isShown = useIsPageShown()
  const followed = useRef<Data>(undefined)
  const follow = useEffectEvent(act)
  useEffect(() => {
    if (data === undefined) followed.current = undefined
    // A page that shows again often loads anew: the newer answer counts.
    if (data === undefined || loading || !isShown || followed.current === data) return
    followed.current = data
    follow(data)
  }, [data, loading, isShown])
}
