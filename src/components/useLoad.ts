import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useStore } from '@/app/store/store'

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
 * Work that repeats itself, such as asking whether a payment has arrived, does so until `signal.aborted`.
 * Actions outside of components have `rememberCurrent` for this.
 */
export function useLoad<Data>(
  /** Without it there is nothing to load yet. */
  work: Work<Data> | false | undefined,
  keys: unknown[] = [],
  onFailure?: (error: unknown) => void,
): Load<Data> {
  const member = useStore((state) => state.member.entity?.id)
  const subsite = useStore((state) => state.subsite.entity?.id)
  const owner = JSON.stringify([member, subsite, Boolean(work), keys])

  const [state, setState] = useState<{ owner: string; loading: boolean; data?: Data }>()
  const { data, loading } = state?.owner === owner ? state : { loading: Boolean(work) }
  const latest = useRef<{ owner: string; stop: AbortController; done: Promise<void> }>(undefined)

  const start = useEffectEvent((next: Work<Data>) => {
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
  })

  const change = useEffectEvent((next: Work<Data>) => {
    setState({ owner, loading: true, data })
    return start(next)
  })

  const startFirst = useEffectEvent(async () => {
    if (latest.current?.owner === owner) await latest.current.done
    else if (work) await start(work)
  })

  const reload = useEffectEvent(async () => {
    if (loading && data === undefined) await startFirst()
    else if (work) await change(work)
  })

  useEffect(() => {
    void startFirst()
    return () => {
      latest.current?.stop.abort()
      latest.current = undefined
    }
  }, [owner])

  const [actions] = useState(() => ({ reload: () => reload(), change: (next: Work<Data>) => change(next) }))
  return { data, loading, ...actions }
}
