import { countFrom, type SentId, withId } from '../../ids'
import { createMarks } from '../../marks'
import { memberIds } from '../../member/memberIds'
import { refuse } from '../../wire'
import { flowerCalendar } from './flowerCalendar'
import type { Note } from './note'
import { seededNotes } from './seededNotes'

/** Also drafts and those under review. */
export const notes = [...seededNotes, ...flowerCalendar]
const nextId = countFrom(7501)

export const noteLikes = createMarks({
  [memberIds.linXia]: [7002, 7005, 7009, 7102],
  [memberIds.guBei]: [7003, 7008],
})

export const noteCollects = createMarks({
  [memberIds.linXia]: [7002, 7101, 7006, 7106],
  [memberIds.guBei]: [7003, 7103, 7011],
  // Three pages, of which the second holds no video.
  [memberIds.creator]: [
    7102,
    7004,
    7106,
    ...Array.from({ length: 17 }, (_, index) => 7005 + index),
    7104,
    7105,
  ],
})

export const noteById = (id: SentId) => withId(notes, id) ?? refuse(404, '笔记不存在或已删除', 404)

/** What everybody may read, the latest first. */
export const publishedNotes = () =>
  notes.filter(({ status }) => status === 'published').sort((one, other) => other.createdAt - one.createdAt)

export const likeCountOf = ({ id, otherLikes }: Note) => otherLikes + noteLikes.on(id).length

/** One in three of the other readers who like a note collects it too. */
export const collectCountOf = ({ id, otherLikes }: Note) =>
  Math.floor(otherLikes / 3) + noteCollects.on(id).length

export function addNote(written: Omit<Note, 'id' | 'createdAt' | 'otherLikes'>) {
  const note: Note = { ...written, id: nextId(), createdAt: Date.now(), otherLikes: 0 }
  notes.push(note)
  return note
}
