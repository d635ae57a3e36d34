import { ScrollVideoNotesSceneType as Scene, UserHomeTabId } from '@/common/enums/content'

export const tabs = {
  [UserHomeTabId.Note]: {
    title: '笔记',
    emptyText: '还没有发布笔记',
    click: 'ClickRecommendNoteTab',
    ownScene: Scene.UserHomeMineNotes,
    otherScene: Scene.UserHomeNotes,
  },
  [UserHomeTabId.Collect]: {
    title: '收藏',
    emptyText: '还没有收藏笔记',
    click: 'ClickCollectNoteTab',
    ownScene: Scene.UserHomeMineCollects,
    otherScene: Scene.UserHomeCollects,
  },
  [UserHomeTabId.Liked]: {
    title: '点赞',
    emptyText: '还没有赞过笔记',
    click: 'ClickLikedNoteTab',
    ownScene: Scene.UserHomeMineLiked,
    otherScene: Scene.UserHomeMineLiked,
  },
} as const

/** What members have liked is told to them alone. */
export const tabsOf = (isOwnPage: boolean) =>
  isOwnPage
    ? [UserHomeTabId.Note, UserHomeTabId.Collect, UserHomeTabId.Liked]
    : [UserHomeTabId.Note, UserHomeTabId.Collect]
