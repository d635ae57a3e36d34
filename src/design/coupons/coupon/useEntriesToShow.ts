import { type Timed, useEntriesInTime } from '@/design/shared/useEntriesInTime'

import type { ChosenEntry } from './settings'

/** Only a window of exactly two moments counts, and both of them belong to it. */
export function useEntriesToShow<Entry extends ChosenEntry>(entries: Entry[] = []) {
  const timed = entries.flatMap((entry) => {
    const timer = (entry.showDate?.length === 2 ? entry.showDate : []) as Timed['timer']
    return entry.id === undefined ? [] : { ...entry, id: entry.id, timer }
  })
  return useEntriesInTime(timed, true)
}
