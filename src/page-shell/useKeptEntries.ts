import { useRef, useState } from 'react'

import { getOpenerParams } from '@/platform/navigation/backParams'
import { usePageEvents, usePageInstance } from '@/platform/navigation/PageHost'
import { useTellOpener } from '@/platform/navigation/useTellOpener'
import { getState } from '@/store/store'

/**
 * For a form behind a page of choices: whoever goes back there to choose otherwise finds their entries again when they
 * come on. The page before keeps them by their `key` until it closes. `forget` is for entries that have been sent.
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
  usePageEvents({ unload: () => tellOpener({ [name]: isSent.current ? undefined : read() }) })
  return { kept, forget: () => void (isSent.current = true) }
}
