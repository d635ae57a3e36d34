/*
 * Groups the message centre with the about, partner game, feedback and help pages. All windows are
 * built by titled, and no entry carries needsSubsite. As in the other tables, an entry costs
 * little until its load is called and the page module is imported.
 */
import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const messages: Pages = {
  'subpackages/message-center/index': {
    window: titled('消息中心', '#fff'),
    load: () => import('@/subpackages/message-center'),
  },
  'subpackages/message-center/pages/notification-list/index': {
    window: titled(''),
    // This entry passes an empty title and no colour, so the background is whatever titled uses
    // when its second argument is left out.
    load: () => import('@/subpackages/message-center/pages/notification-list'),
  },
  'subpackages/message-center/pages/client-web-view/index': {
    window: titled('咨询客服', '#fff'),
    load: () => import('@/subpackages/message-center/pages/client-web-view'),
  },
  'subpackages/about/index': {
    window: titled('关于', '#fff'),
    load: () => import('@/subpackages/about'),
  },
  'subpackages/partner-games/pages/anniversary/index': {
    window: titled('周年庆', '#fff'),
    load: () => import('@/subpackages/partner-games/pages/anniversary'),
  },
  'subpackages/partner-games/pages/game-detail/index': {
    window: titled('', '#fff'),
    load: () => import('@/subpackages/partner-games/pages/game-detail'),
  },
  'subpackages/partner-games/pages/game-list/index': {
    window: titled('游戏平台', '#fff'),
    load: () => import('@/subpackages/partner-games/pages/game-list'),
  },
  'subpackages/feedback/index': {
    window: titled('意见反馈', '#fff'),
    load: () => import('@/subpackages/feedback'),
  },
  'subpackages/feedback/pages/feedback-add/index': {
    window: titled('意见反馈', '#fff'),
    load: () => import('@/subpackages/feedback/pages/feedback-add'),
  },
  'subpackages/feedback/pages/detail/index': {
    window: { ...titled('反馈详情', '#fff'), disableScroll: false },
    // The order of the spread matters: disableScroll: false comes last, so it overrides any value
    // that titled returns. Putting the spread after it could undo the setting.
    load: () => import('@/subpackages/feedback/pages/detail'),
  },
  'subpackages/help/index': {
    window: titled('帮助中心', '#fff'),
    load: () => import('@/subpackages/help'),
  },
  'subpackages/help/pages/detail/index': {
    window: titled('详情', '#fff'),
    load: () => import('@/subpackages/help/pages/detail'),
  },
}
