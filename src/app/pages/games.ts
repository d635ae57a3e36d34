/*
 * Lists the prize and game pages: blind box, slot machine, wheel, scratch card, packet rain, open
 * box, flip card and lucky red package, with their rule and record pages. Two styles of window are
 * mixed: titled for many of them, and plain literals where a page sets just a title, or a title
 * with disableScroll. Each load is a separate dynamic import, so opening one game does not
 * evaluate the modules of the others unless they import each other.
 */
import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const games: Pages = {
  'subpackages/blind-box/pages/list/index': {
    window: titled('盲盒'),
    load: () => import('@/subpackages/blind-box/pages/list'),
  },
  'subpackages/blind-box/pages/detail/index': {
    window: titled('盲盒'),
    needsSubsite: true,
    // Of the three blind-box pages, which all share one title, only this one carries needsSubsite.
    // The list and open pages do without it.
    load: () => import('@/subpackages/blind-box/pages/detail'),
  },
  'subpackages/blind-box/pages/open/index': {
    window: titled('盲盒'),
    load: () => import('@/subpackages/blind-box/pages/open'),
  },
  'subpackages/slot-machine/pages/lottery-coupon-detail/index': {
    window: { navigationBarTitleText: '抽奖券详情' },
    load: () => import('@/subpackages/slot-machine/pages/lottery-coupon-detail'),
  },
  'subpackages/slot-machine/pages/machine/index': {
    window: { navigationBarTitleText: '老虎机', disableScroll: true },
    // The window is a literal with disableScroll: true, whereas the rule and win-rewards pages of
    // the same game go through titled with a white background.
    load: () => import('@/subpackages/slot-machine/pages/machine'),
  },
  'subpackages/slot-machine/pages/win-rewards/index': {
    window: titled('中奖结果', '#fff'),
    load: () => import('@/subpackages/slot-machine/pages/win-rewards'),
  },
  'subpackages/slot-machine/pages/rule/index': {
    window: titled('活动规则', '#fff'),
    load: () => import('@/subpackages/slot-machine/pages/rule'),
  },
  'subpackages/activity-rule/index': {
    window: { navigationBarTitleText: '活动规则' },
    // This rule page stands in its own folder, outside any single game. Several games also have a
    // rule page of their own with the same title, so check the route before changing one.
    load: () => import('@/subpackages/activity-rule'),
  },
  'subpackages/wheel-draw/pages/detail/index': {
    window: { navigationBarTitleText: '大转盘', disableScroll: true },
    needsSubsite: true,
    // This and the blind-box detail page are the two entries in this table with needsSubsite.
    load: () => import('@/subpackages/wheel-draw/pages/detail'),
  },
  'subpackages/wheel-draw/pages/myRecordRewords/index': {
    window: titled('中奖记录'),
    // The spelling myRecordRewords appears in both the route key and the folder path. Correcting
    // only the import would break the build, and changing only the key would break links that use
    // the old route.
    load: () => import('@/subpackages/wheel-draw/pages/myRecordRewords'),
  },
  'subpackages/wheel-draw/pages/ruler/index': {
    window: { navigationBarTitleText: '活动规则', disableScroll: true },
    load: () => import('@/subpackages/wheel-draw/pages/ruler'),
  },
  'subpackages/scratch-card/index': {
    window: titled('积分刮刮卡'),
    load: () => import('@/subpackages/scratch-card'),
  },
  'subpackages/scratch-card/pages/my-reward-records/index': {
    window: titled('中奖记录'),
    load: () => import('@/subpackages/scratch-card/pages/my-reward-records'),
  },
  'subpackages/scratch-card/pages/scratch-card-rule/index': {
    window: titled('活动规则'),
    load: () => import('@/subpackages/scratch-card/pages/scratch-card-rule'),
  },
  'subpackages/packet-rain/index': {
    window: { navigationBarTitleText: '红包雨活动', disableScroll: true },
    load: () => import('@/subpackages/packet-rain'),
  },
  'subpackages/packet-rain/pages/packet-rain-rule/index': {
    window: titled('红包雨规则', '#fff'),
    load: () => import('@/subpackages/packet-rain/pages/packet-rain-rule'),
  },
  'subpackages/market/open-box/pages/open/index': {
    window: { navigationBarTitleText: '开盒', disableScroll: true },
    load: () => import('@/subpackages/market/open-box/pages/open'),
  },
  'subpackages/market/open-box/pages/detail/index': {
    window: { navigationBarTitleText: '开盒', disableScroll: true },
    load: () => import('@/subpackages/market/open-box/pages/detail'),
  },
  'subpackages/market/open-box/pages/records/index': {
    window: { navigationBarTitleText: '中奖记录', disableScroll: true },
    // All three open-box pages set disableScroll in a literal window, unlike the record pages of
    // the wheel, scratch card and flip card, which use titled.
    load: () => import('@/subpackages/market/open-box/pages/records'),
  },
  'subpackages/market/flip-card/index': {
    window: titled('翻牌'),
    load: () => import('@/subpackages/market/flip-card'),
  },
  'subpackages/market/flip-card/pages/rule/index': {
    window: titled('活动规则'),
    load: () => import('@/subpackages/market/flip-card/pages/rule'),
  },
  'subpackages/market/flip-card/pages/reward-records/index': {
    window: titled('中奖记录'),
    load: () => import('@/subpackages/market/flip-card/pages/reward-records'),
  },
  'subpackages/lucky-red-package/index': {
    window: { navigationBarTitleText: '', disableScroll: true },
    // The title is empty, so this table supplies no text for the title bar of this page.
    load: () => import('@/subpackages/lucky-red-package'),
  },
  'subpackages/lucky-red-package/pages/lucky-red-package-rule/index': {
    window: titled('活动规则', '#fff'),
    load: () => import('@/subpackages/lucky-red-package/pages/lucky-red-package-rule'),
  },
}
