import { ago, hours, minutes, type Moment } from '../../clock'
import { countFrom, type SentId, withId } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { refuse } from '../../wire'
import { noteIds } from './seededNotes'

/** A comment on a note, or a reply under a comment. */
export interface Remark {
  id: number
  noteId: number
  authorId: number
  text: string
  createdAt: Moment
  /** A reply has the comment that it stands under. */
  commentId?: number
  /** Whose reply it answers. */
  answeredId?: number
}

let remarks: Remark[] = []
const nextId = countFrom(76_001)

export function addRemark(written: Omit<Remark, 'id' | 'createdAt'>, createdAt = Date.now()) {
  const remark = { ...written, id: nextId(), createdAt }
  remarks.push(remark)
  return remark
}

export const remarkById = (id: SentId) => withId(remarks, id) ?? refuse(404, '评论不存在或已删除', 404)

/** A comment takes its replies along. */
export function removeRemark(id: number) {
  remarks = remarks.filter((remark) => remark.id !== id && remark.commentId !== id)
}

const latestFirst = (one: Remark, other: Remark) => other.createdAt - one.createdAt || other.id - one.id

export const commentsOn = (noteId: number) =>
  remarks.filter((remark) => remark.noteId === noteId && remark.commentId === undefined).sort(latestFirst)

export const repliesTo = (id: number) => remarks.filter(({ commentId }) => commentId === id).sort(latestFirst)

/** With the replies. */
export const commentCountOf = (noteId: number) => remarks.filter((remark) => remark.noteId === noteId).length

const { linXia, guBei, creator, thin, long, guideWithCard } = memberIds
const readers = [guBei, creator, linXia, long, thin, 13, 14, 15, 16, 17, 18]
const comments = [
  '看完就想去，周末人多吗？',
  '上周刚去过，比照片里还好看',
  '已收藏，下次带朋友一起',
  '从开门待到打烊都不会腻，二楼靠窗的位子光线最好，下午三点以后基本要等位。'.repeat(3),
  '好',
  '请问在几楼呀',
  '会员有折扣吗',
  '拍得真好，求滤镜',
  '跟着买了，没有踩雷',
]
const replies = ['工作日下午最清静', '同问', '周六上午也还好', '谢谢，这就去', '记得先领券']

function seed(noteId: number, commentCount: number, replyCounts: number[]) {
  for (let index = 0; index < commentCount; index++) {
    const createdAt = ago(hours(1) + minutes(2 * index))
    const text = comments[index % comments.length]!
    const comment = addRemark({ noteId, authorId: readers[index % readers.length]!, text }, createdAt)
    for (let place = 0; place < (replyCounts[index] ?? 0); place++)
      addRemark(
        {
          noteId,
          commentId: comment.id,
          authorId: place % 2 ? readers[place % readers.length]! : guideWithCard,
          answeredId: place % 2 ? guideWithCard : undefined,
          text: replies[place % replies.length]!,
        },
        createdAt + minutes(3 * (place + 1)),
      )
  }
}

seed(noteIds.pictures, 25, [15, 1, 0, 3])
seed(noteIds.video, 12, [3, 1])
seed(noteIds.over10000Likes, 6, [2])
seed(noteIds.ownOfLinXia, 2, [1])
seed(noteIds.long, 4, [])
