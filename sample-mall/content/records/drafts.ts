import { ago, hours } from '../../clock'
import { countFrom, type SentId, withId } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { refuse } from '../../wire'
import type { Note } from './note'
import { noteById, notes } from './notes'
import { noteIds } from './seededNotes'

export interface Draft extends Note {
  /** The published note that it is to replace. */
  noteId?: number
}

/** 林夏's latest draft; her others count on from it. */
export const FIRST_DRAFT_ID = 7301
export const NOTE_UNDER_REVIEW_ID = 7201

const nextId = countFrom(FIRST_DRAFT_ID)

/** The latest first. */
export const drafts: Draft[] = []

export function addDraft(written: Omit<Draft, 'id' | 'createdAt' | 'otherLikes' | 'status'>) {
  const draft: Draft = { ...written, id: nextId(), status: 'draft', createdAt: Date.now(), otherLikes: 0 }
  drafts.unshift(draft)
  return draft
}

export const draftsOf = (memberId: number) => drafts.filter(({ authorId }) => authorId === memberId)

export const draftOf = (memberId: number, id: SentId) =>
  withId(draftsOf(memberId), id) ?? refuse(404, '草稿不存在或已删除', 404)

export const removeDraft = (draft: Draft) => void drafts.splice(drafts.indexOf(draft), 1)

/** Each takes its pictures from a seeded note. */
const seeds: [title: string, likeNote: number][] = [
  ['周末的第一杯手冲', noteIds.pictures],
  ['阳台小花园的一天', noteIds.video + 2],
  ['换季衣橱整理', 7009],
  ['', noteIds.thin],
  ['想去很久的寿司店，终于在周三中午排到了', 7012],
  ['给小朋友挑礼物', 7006],
  ['书店一角', 7010],
  ['生日蛋糕备选', 7014],
  ['露营装备清单', 7015],
  ['向日葵开了', 7018],
  ['一碗面的幸福', 7020],
  ['新买的口红', 7021],
]

for (const [title, likeNote] of seeds) {
  const draft = { ...noteById(likeNote), id: nextId(), authorId: memberIds.linXia, title, otherLikes: 0 }
  drafts.push({ ...draft, text: title ? `${title}，先记下来，回头再补几句。` : undefined, status: 'draft' })
}

// The creator has three pages of them, with a thin and a long one.
const unfinished = [
  noteIds.thin,
  noteIds.long,
  ...Array.from({ length: 21 }, (_, index) => noteIds.pictures + index),
]

for (const likeNote of unfinished) {
  const note = noteById(likeNote)
  const title = likeNote === noteIds.thin ? '' : `续篇｜${note.title}`.slice(0, 20)
  drafts.push({ ...note, id: nextId(), authorId: memberIds.creator, title, status: 'draft', otherLikes: 0 })
}

notes.push({
  ...noteById(7018),
  id: NOTE_UNDER_REVIEW_ID,
  authorId: memberIds.linXia,
  title: '花间集的新品预告',
  status: 'underReview',
  createdAt: ago(hours(1)),
  otherLikes: 0,
})
