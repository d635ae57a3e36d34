/*
 * Maps the routes for notes, topics, rankings and the live list to their window settings and to
 * functions that import their pages. Building the table loads no page: a module is fetched only
 * when something calls its load. The app config spreads this table into one map with the others,
 * so the route key is what identifies a page. A key repeated in a table spread later, such as
 * merchants, would replace the entry here without an error.
 */
import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const content: Pages = {
  'subpackages/live-list/index': {
    window: { navigationBarTitleText: '直播列表', disableScroll: true },
    // The path has to be a literal, because the bundler resolves import() at build time and cannot
    // follow a string computed from the key. It is the key without its trailing /index, so a moved
    // folder needs a new path here as well.
    load: () => import('@/subpackages/live-list'),
  },
  'subpackages/content/pages/detail/index': {
    window: titled('笔记详情', '#fff'),
    load: () => import('@/subpackages/content/pages/detail'),
  },
  'subpackages/content/pages/user-home/index': {
    window: titled('', '#fff'),
    load: () => import('@/subpackages/content/pages/user-home'),
  },
  'subpackages/content/pages/follow-list/index': {
    window: { navigationBarTitleText: '', disableScroll: true },
    load: () => import('@/subpackages/content/pages/follow-list'),
  },
  'subpackages/content/pages/note-publish/index': {
    window: titled('发表评价', '#fff'),
    load: () => import('@/subpackages/content/pages/note-publish'),
  },
  'subpackages/content/pages/note-goods/index': {
    window: titled('关联商品', '#fff'),
    load: () => import('@/subpackages/content/pages/note-goods'),
  },
  'subpackages/content/pages/note-topic/index': {
    window: { navigationBarTitleText: '参与话题', disableScroll: true },
    load: () => import('@/subpackages/content/pages/note-topic'),
  },
  'subpackages/content/pages/note-location/index': {
    window: titled('添加地点', '#fff'),
    load: () => import('@/subpackages/content/pages/note-location'),
  },
  'subpackages/content/pages/note-city-selector/index': {
    window: titled('选择城市', '#fff'),
    load: () => import('@/subpackages/content/pages/note-city-selector'),
  },
  'subpackages/content/pages/drafts/index': {
    window: titled('本地草稿'),
    load: () => import('@/subpackages/content/pages/drafts'),
  },
  'subpackages/content/pages/topic/index': {
    window: titled('话题'),
    load: () => import('@/subpackages/content/pages/topic'),
  },
  'subpackages/content/pages/topic-activities/index': {
    window: titled('排行榜', '#fff'),
    needsSubsite: true,
    // Three pages here are titled 排行榜, and this is the one that carries needsSubsite. The user
    // list and rank-list entries open without that flag, so don't copy one entry over another.
    load: () => import('@/subpackages/content/pages/topic-activities'),
  },
  'subpackages/content/pages/topic-activities-user-list/index': {
    window: titled('排行榜', '#fff'),
    load: () => import('@/subpackages/content/pages/topic-activities-user-list'),
  },
  'subpackages/content/pages/data-center/index': {
    window: titled('数据中心'),
    load: () => import('@/subpackages/content/pages/data-center'),
  },
  'subpackages/content/pages/rank-list/index': {
    window: titled('排行榜'),
    load: () => import('@/subpackages/content/pages/rank-list'),
  },
}
