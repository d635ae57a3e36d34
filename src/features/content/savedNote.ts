import { useChannelEvent } from '@/components/hooks/useChannelEvent'
import type { PagedRows } from '@/components/hooks/usePagedList'
import { eventCenter } from '@/platform/events'
import type { Id } from '@/services/client'
import type { ShelfNote } from '@/services/content/note'
import { Events } from '@/store/events'

/** What lists show of a note that the member has just written. A draft has no id, and stands in no list of notes. */
export interface SavedNote extends Omit<ShelfNote, 'id'> {
  id?: Id | null
  coverWidth?: number | null
  coverHeight?: number | null
}

export const tellSavedNote = (note: SavedNote) => eventCenter.trigger(Events.NoteSave, note)

/** Hears of each note and draft that the member saves, whatever page they are on by then. */
export const useSavedNote = (onSaved: (note: SavedNote) => unknown) =>
  useChannelEvent(eventCenter, Events.NoteSave, onSaved)

/** Keeps the rows of a list up to date while the member edits or deletes notes on the pages above it. */
export function useFreshNotes<Row extends { id?: Id; noteId?: Id }>({
  changeRow,
  removeRow,
}: Pick<PagedRows<Row>, 'changeRow' | 'removeRow'>) {
  const isNote = (id?: Id | null) => (row: Row) => String(row.noteId ?? row.id) === String(id)
  useChannelEvent(eventCenter, Events.NoteDelete, (id: Id) => removeRow(isNote(id)))
  useSavedNote(({ id, ...looks }) => changeRow(isNote(id), (row) => ({ ...row, ...looks })))
}
