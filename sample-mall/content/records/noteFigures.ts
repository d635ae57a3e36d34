import { commentCountOf } from './comments'
import type { Note } from './note'
import { collectCountOf, likeCountOf } from './notes'

/** The sample mall counts no views and no shares: they follow the likes. */
export const figuresOf = (note: Note) => ({
  viewCount: likeCountOf(note) * 9,
  likeCount: likeCountOf(note),
  collectCount: collectCountOf(note),
  commentCount: commentCountOf(note.id),
  shareCount: Math.floor(likeCountOf(note) / 8),
})

export const mostLikedFirst = (one: Note, other: Note) => likeCountOf(other) - likeCountOf(one)
