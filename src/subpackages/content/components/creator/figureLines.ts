import type { NoteFigures } from '@/services/content/creatorData'

/** 10000 itself is still written out. */
export function formatNumber(count?: number | null) {
  return count && count > 10_000 ? `${Math.floor(count / 10_000)}w` : String(count ?? '-')
}

/** What a creator is told of one note, in two lines. */
export const figureLines = (note: NoteFigures) => [
  `浏览 ${formatNumber(note.viewCount)}  点赞 ${formatNumber(note.likeCount)}`,
  `收藏 ${formatNumber(note.collectCount)}  评论 ${formatNumber(note.commentCount)}  转发 ${formatNumber(note.shareCount)}`,
]
