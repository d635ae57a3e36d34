import { useRef, useState } from 'react'

import { useOptionalPageEvents, useOptionalPageInstance } from '@/platform/navigation/PageHost'
import { isPageShown } from '@/platform/navigation/pageLife'
import { useLatest } from '@/platform/useLatest'
import { reportAndTell } from '@/session/reportAndTell'

export interface Action<Values extends unknown[] = []> {
  /** Does nothing while the action runs. It never fails, and stays the same function. */
  run: (...values: Values) => Promise<void>
  running: boolean
}

/**
 * What a tap sends: an order, a payment, a claim, a form. It runs one at a time, from the tap on. Without `onFailure`
 * a failure is reported, and shown in the server's words.
 *
 *     const claim = useAction(async (id: Id) => {
 *       await postCoupon(id)
 *       appRouter.redirectTo({ url: pageUrl(resultPage, { id }) })
 *     })
 *     <ThemeButton disabled={claim.running} onPress={() => claim.run(coupon.id)}>领取</ThemeButton>
 *
 * Work that has left the page keeps the lock until the page has gone or shows again. So wait for all of it inside:
 * `await sleep(1500)` before going back, never `setTimeout`.
 */
export function useAction<Values extends unknown[] = []>(
  work: (...values: Values) => unknown,
  onFailure: (error: unknown) => void = reportAndTell,
): Action<Values> {
  const page = useOptionalPageInstance()
  const phase = useRef<'free' | 'running' | 'left'>('free')
  const [running, setRunning] = useState(false)
  const fail = useLatest((error: unknown) => onFailure(error))
  const isShown = () => !page || isPageShown(page.key)

  function enter(next: typeof phase.current) {
    phase.current = next
    setRunning(next !== 'free')
  }

  function freeOnReturn() {
    if (phase.current === 'left' && isShown()) enter('free')
  }
  useOptionalPageEvents({ show: freeOnReturn })

  const run = useLatest(async (...values: Values) => {
    // Whoever runs the action at the page's return may hear of it first.
    freeOnReturn()
    if (phase.current !== 'free') return
    const wasShown = isShown()
    enter('running')
    try {
      await work(...values)
      enter(wasShown && !isShown() ? 'left' : 'free')
    } catch (error) {
      enter('free')
      fail(error)
    }
  })

  return { run, running }
}
