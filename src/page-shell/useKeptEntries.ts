import { useRef, useState } from 'react'

import { getOpenerParams } from '@/platform/navigation/backParams'
import { usePageEvents, usePageInstance } from '@/platform/navigation/PageHost'
import { useTellOpener } from '@/platform/navigation/useTellOpener'
import { getState } from '@/store/store'

/**
 * For a form that takes a while to fill in: whoever goes back, by mistake or to choose otherwise on the page before, finds
 * their entries again when they come on. That page keeps them by their `key` until it closes. `forget` is for entries that
 * have been sent.
 *
 *     const { kept, forget } = useKeptEntries(orderId, (): Entries => ({ remark }))
 *     const [remark, setRemark] = useState(kept.remark ?? '')
 */
export function useKeptEntries<Entries extends object>(key: string, read: () => Entries) {
  const page = usePageInstance()
  const tellOpener = useTellOpener()
  const [name] = useState(() => ['entries', getState().member.entity?.id, key].join())
  const [kept] = useState(() => (getOpenerParams(page)[name] ?? {}) as Partial<Entries>)
  const isSent = useRef(false)
  usePageEvents({ unload: () => isSent.current || tellOpener({ [name]: read() }) })

  /** The member may have gone back before the answer came. */
  function forget() {
    isSent.current = true
    tellOpener({ [name]: undefined })
  }
  return { kept, forget }
}
