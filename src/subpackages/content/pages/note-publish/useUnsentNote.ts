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

/** By the member and the note that was edited. New notes stand together, wherever the editor was opened. */
const notes = new Map<string, UnsentNote[]>()
const keptFor = (key: string) => notes.get(key) ?? []

/**
 * A member may leave a note while it is being sent. If it does not arrive, nothing of it is lost: it stands in the editor
 * when that is opened the next time.
 */
export function useUnsentNote() {
  const { mode, id } = usePageQuery<'/subpackages/content/pages/note-publish/index'>()
  const key = JSON.stringify([useStore((state) => state.member.entity?.id), mode, id])
  const [unsent] = useState(() => keptFor(key)[0])
  const isOpen = useRef(false)
  useEffect(() => {
    const others = keptFor(key).filter((note) => note !== unsent)
    notes.set(key, others)
    isOpen.current = true
    return () => void (isOpen.current = false)
  }, [key, unsent])

  function keepIfLeft(note: UnsentNote) {
    // Of a stored note only the latest version counts.
    if (!isOpen.current) notes.set(key, id ? [note] : [...keptFor(key), note])
  }
  return { unsent, keepIfLeft }
}
