import { useEffect, useRef, useState } from 'react'

import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { GoodsSearchItem } from '@/services/goods/search'
import { useStore } from '@/store/store'

import type { NoteForm } from './noteForm'

interface UnsentNote {
  form: NoteForm
  /** Only if the member has changed them. */
  goods?: GoodsSearchItem[]
}

/** By the member and the address of the editor. */
const notes = new Map<string, UnsentNote>()

/**
 * A member may leave a note while it is being sent. If it does not arrive, nothing of it is lost: it stands in the editor
 * when that is opened the next time.
 */
export function useUnsentNote() {
  const key = JSON.stringify([useStore((state) => state.member.entity?.id), usePageQuery()])
  const [unsent] = useState(() => notes.get(key))
  const isOpen = useRef(false)
  useEffect(() => {
    notes.delete(key)
    isOpen.current = true
    return () => void (isOpen.current = false)
  }, [key])

  function keepIfLeft(note: UnsentNote) {
    if (!isOpen.current) notes.set(key, note)
  }
  return { unsent, keepIfLeft }
}
