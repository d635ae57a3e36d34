import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const campaigns: Pages = {
  'subpackages/lottery-code/index': {
    window: { navigationBarTitleText: '积分抽奖', disableScroll: true },
    load: () => import('@/subpackages/lottery-code'),
  },
  'subpackages/lottery-code/pages/lottery-code-rule/index': {
    window: titled('活动规则', '#fff'),
    load: () => import('@/subpackages/lottery-code/pages/lottery-code-rule'),
  },
  'subpackages/lottery-code/pages/my-lotteries/index': {
    window: { navigationBarTitleText: '我的抽奖', disableScroll: true },
    load: () => import('@/subpackages/lottery-code/pages/my-lotteries'),
  },
  'subpackages/card-collection/index': {
    window: { navigationBarTitleText: '集卡得好礼', disableScroll: true },
    load: () => import('@/subpackages/card-collection'),
  },
  'subpackages/collection-points/index': {
    window: { navigationBarTitleText: '集点有礼', disableScroll: true },
    load: () => import('@/subpackages/collection-points'),
  },
  'subpackages/collection-points/pages/records/index': {
    window: { navigationBarTitleText: '集点明细', disableScroll: true },
    load: () => import('@/subpackages/collection-points/pages/records'),
  },
  'subpackages/invite-reward/pages/detail/index': {
    window: { navigationBarTitleText: '邀请有礼', disableScroll: true },
    needsSubsite: true,
    load: () => import('@/subpackages/invite-reward/pages/detail'),
  },
  'subpackages/share-page/index': {
    window: { navigationBarTitleText: '分享有礼', enablePullDownRefresh: true },
    load: () => import('@/subpackages/share-page'),
  },
  'subpackages/old-invite-reward/index': {
    window: { navigationBarTitleText: '' },
    load: () => import('@/subpackages/old-invite-reward'),
  },
}
