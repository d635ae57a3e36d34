/*
 * Covers finding and judging goods: product detail, category, the search pages and product
 * comments. Each route gets a window and a lazy import, and the category and search-result entries
 * also carry needsSubsite.
 */
import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const goods: Pages = {
  'subpackages/product-detail/index': {
    window: { navigationBarTitleText: '商品详情', disableScroll: true },
    load: () => import('@/subpackages/product-detail'),
  },
  'subpackages/category/index': {
    window: { navigationBarTitleText: '分类导航', disableScroll: true },
    needsSubsite: true,
    load: () => import('@/subpackages/category'),
  },
  'subpackages/search-dimension/index': {
    window: { navigationBarTitleText: '搜索', disableScroll: true },
    load: () => import('@/subpackages/search-dimension'),
  },
  'subpackages/search-result/index': {
    window: titled('搜索列表'),
    needsSubsite: true,
    load: () => import('@/subpackages/search-result'),
  },
  'subpackages/search-result-dimension/index': {
    window: titled('搜索结果', '#fff'),
    // This is a different page from search-result, with its own module, a white background and no
    // needsSubsite flag. A change to one of the two entries does not carry over to the other.
    load: () => import('@/subpackages/search-result-dimension'),
  },
  'subpackages/product-comment/pages/list/index': {
    window: { navigationBarTitleText: '全部评价', disableScroll: true },
    load: () => import('@/subpackages/product-comment/pages/list'),
  },
  'subpackages/product-comment/pages/detail/index': {
    window: { navigationBarTitleText: '评价详情' },
    // Unlike the comment list and publish pages, this one does not set disableScroll.
    load: () => import('@/subpackages/product-comment/pages/detail'),
  },
  'subpackages/product-comment/pages/publish/index': {
    window: { navigationBarTitleText: '发表评论', disableScroll: true },
    load: () => import('@/subpackages/product-comment/pages/publish'),
  },
}
