/*
 * Registers the home page, the mall page and a few general pages. Home and NoNetwork are imported
 * statically, so their code is evaluated together with this module, and their load functions only
 * wrap the component as { default: ... }, the shape a dynamic import resolves to.
 */
import Home from '@/pages/home'
import type { Pages } from '@/platform/navigation/pageTable'
import NoNetwork from '@/subpackages/no-network'

import { titled } from '../titled'

/**
 * Key order matters here. The app config spreads this table first, and string keys keep insertion
 * order, so pages/home/index must stay the first key to be the first page of all.
 */
export const mall: Pages = {
  'pages/home/index': {
    window: { navigationBarTitleText: '首页', disableScroll: true },
    // It lies below whatever page the app starts with.
    load: async () => ({ default: Home }),
  },
  'pages/platform/index': {
    window: { navigationBarTitleText: '商城', disableScroll: true },
    load: () => import('@/pages/platform'),
  },
  'subpackages/topic/index': {
    window: { navigationBarTitleText: '专题页', disableScroll: true },
    load: () => import('@/subpackages/topic'),
  },
  'subpackages/aggregation/index': {
    window: { navigationBarTitleText: '', disableScroll: true },
    load: () => import('@/subpackages/aggregation'),
  },
  'subpackages/store-selection/index': {
    window: titled('选择门店', '#fff'),
    load: () => import('@/subpackages/store-selection'),
  },
  'subpackages/no-network/index': {
    window: titled('网络崩溃'),
    // When it is needed, nothing can be loaded any more.
    load: async () => ({ default: NoNetwork }),
  },
  'subpackages/url-link-page/index': {
    window: titled('', '#fff'),
    load: () => import('@/subpackages/url-link-page'),
  },
}
