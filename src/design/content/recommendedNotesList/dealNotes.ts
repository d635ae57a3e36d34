import type { NoteListItem } from '@/services/content/noteListItem'

/** Each note goes to the column that is shorter so far, so that a further page moves no card. */
export function dealNotes<Note extends Pick<NoteListItem, 'coverWidth' | 'coverHeight'>>(notes: Note[]) {
  const left = { notes: [] as Note[], height: 0 }
  const right = { notes: [] as Note[], height: 0 }
  for (const note of notes) {
    const column = left.height <= right.height ? left : right
    column.notes.push(note)
    column.height += note.coverWidth && note.coverHeight ? note.coverHeight / note.coverWidth : 1
  }
  return [left.notes, right.notes]
}
