import { useEffect, useLayoutEffect, useRef, useState } from 'react'

import { useIsSubsiteExpected } from '@/session/mall/expectedSubsite'
import { getState, useStore } from '@/store/store'

/** `signal` tells when nobody waits for the result any more. */
export type Work<Data> = (signal: AbortSignal) => Promise<Data>

export interface Load<Data> {
  /** Missing until the first answer is there, and again as soon as the member, the mall or a key changes. */
  data?: Data
  loading: boolean
  /** Loads anew, and shows the present data meanwhile. A first load that is still under way is not repeated. */
  reload: () => Promise<void>
  /** Puts the result of other work in place of the data. */
  change: (work: Work<Data>) => Promise<void>
}

/**
 * Data that belong to the current member, the current mall and the `keys`: when one of these changes, they are loaded
 * anew. Only the latest load counts. An answer that was overtaken, or whose page has closed, is dropped, and its
 * failure is not told.
 *
 *     const orders = useLoad(async () => (await getOrders({ status })).data, [status], requestErrorHandler)
 *     usePageHandlers({ componentDidShow: orders.reload })
 *     if (!orders.data) return <Skeleton loading={orders.loading} row={30} />
 *
 * Work of several steps looks at `signal.aborted` before each further call or change of the store: after a logout, a
 * call for members would lead the visitor to log in. Work that repeats itself does so until then.
 * Actions outside of components have `rememberCurrent` for this.
 */
export function useLoad<Data>(
  /** Without it there is nothing to load yet. */
  wanted: Work<Data> | false | undefined,
  keys: unknown[] = [],
  onFailure?: (error: unknown) => void,
): Load<Data> {
  const member = useStore((state) => state.member.entity?.id)
  const subsite = useStore((state) => state.subsite.entity?.id)
  const isSubsiteExpected = useIsSubsiteExpected()
  const work = (subsite !== undefined || !isSubsiteExpected) && wanted
  const owner = JSON.stringify([member, subsite, Boolean(work), keys])

  const [state, setState] = useState<{ owner: string; loading: boolean; data?: Data }>()
  const { data, loading } = state?.owner === owner ? state : { loading: Boolean(wanted) }
  const latest = useRef<{ owner: string; stop: AbortController; done: Promise<void> }>(undefined)

  function start(next: Work<Data>) {
    latest.current?.stop.abort()
    const stop = new AbortController()
    const done = next(stop.signal).then(
      (result) => {
        if (!stop.signal.aborted) setState({ owner, loading: false, data: result })
      },
      (error) => {
        if (stop.signal.aborted) return
        setState({ owner, loading: false, data })
        onFailure?.(error)
      },
    )
    latest.current = { owner, stop, done }
    return done
  }

  async function change(next: Work<Data>) {
    // A page can show before the change of member or mall has been drawn. That drawing loads for the new one.
    const current = getState()
    if (current.member.entity?.id !== member || current.subsite.entity?.id !== subsite) return
    setState({ owner, loading: true, data })
    await start(next)
  }

  async function startFirst() {
    if (latest.current?.owner === owner) await latest.current.done
    else if (work) await start(work)
  }

  async function reload() {
    if (loading && data === undefined) await startFirst()
    else if (work) await change(work)
  }

  // `useEffectEvent` keeps its first closure in components made with `memo`, until React 19.2.3 is left behind.
  const acts = useRef({ startFirst, reload, change })
  useLayoutEffect(() => {
    acts.current = { startFirst, reload, change }
  })

  useEffect(() => {
    void acts.current.startFirst()
    return () => {
      latest.current?.stop.abort()
      latest.current = undefined
    }
  }, [owner])

  const [actions] = useState(() => ({
    reload: () => acts.current.reload(),
    change: (next: Work<Data>) => acts.current.change(next),
  }))
  return { data, loading, ...actions }
}
