import type { Pages } from '@/platform/navigation/pageTable'

export const content: Pages = {
  'subpackages/live-list/index': {
    window: { navigationBarTitleText: '直播列表', disableScroll: true },
    load: () => import('@/subpackages/live-list'),
  },
  'subpackages/content/pages/detail/index': {
    window: { navigationBarTitleText: '笔记详情', backgroundColor: '#FFFFFF', disableScroll: true },
    load: () => import('@/subpackages/content/pages/detail'),
  },
  'subpackages/content/pages/user-home/index': {
    window: { navigationBarTitleText: '', backgroundColor: '#FFFFFF', disableScroll: true },
    load: () => import('@/subpackages/content/pages/user-home'),
  },
  'subpackages/content/pages/follow-list/index': {
    window: { navigationBarTitleText: '', disableScroll: true },
    load: () => import('@/subpackages/content/pages/follow-list'),
  },
  'subpackages/content/pages/note-publish/index': {
    window: { navigationBarTitleText: '发表评价', backgroundColor: '#FFFFFF', disableScroll: true },
    load: () => import('@/subpackages/content/pages/note-publish'),
  },
  'subpackages/content/pages/note-goods/index': {
    window: { navigationBarTitleText: '关联商品', backgroundColor: '#FFFFFF', disableScroll: true },
    load: () => import('@/subpackages/content/pages/note-goods'),
  },
  'subpackages/content/pages/note-topic/index': {
    window: { navigationBarTitleText: '参与话题', disableScroll: true },
    load: () => import('@/subpackages/content/pages/note-topic'),
  },
  'subpackages/content/pages/note-location/index': {
    window: { navigationBarTitleText: '添加地点', backgroundColor: '#FFFFFF', disableScroll: true },
    load: () => import('@/subpackages/content/pages/note-location'),
  },
  'subpackages/content/pages/note-city-selector/index': {
    window: { navigationBarTitleText: '选择城市', backgroundColor: '#FFFFFF', disableScroll: true },
    load: () => import('@/subpackages/content/pages/note-city-selector'),
  },
  'subpackages/content/pages/drafts/index': {
    window: { navigationBarTitleText: '本地草稿', backgroundColor: '#F6F6F6', disableScroll: true },
    load: () => import('@/subpackages/content/pages/drafts'),
  },
  'subpackages/content/pages/topic/index': {
    window: { navigationBarTitleText: '话题', backgroundColor: '#F6F6F6', disableScroll: true },
    load: () => import('@/subpackages/content/pages/topic'),
  },
  'subpackages/content/pages/topic-activities/index': {
    window: { navigationBarTitleText: '排行榜', backgroundColor: '#FFFFFF', disableScroll: true },
    needsSubsite: true,
    load: () => import('@/subpackages/content/pages/topic-activities'),
  },
  'subpackages/content/pages/topic-activities-user-list/index': {
    window: { navigationBarTitleText: '排行榜', backgroundColor: '#FFFFFF', disableScroll: true },
    load: () => import('@/subpackages/content/pages/topic-activities-user-list'),
  },
  'subpackages/content/pages/data-center/index': {
    window: { navigationBarTitleText: '数据中心', backgroundColor: '#F6F6F6', disableScroll: true },
    load: () => import('@/subpackages/content/pages/data-center'),
  },
  'subpackages/content/pages/rank-list/index': {
    window: { navigationBarTitleText: '排行榜', backgroundColor: '#F6F6F6', disableScroll: true },
    load: () => import('@/subpackages/content/pages/rank-list'),
  },
}
