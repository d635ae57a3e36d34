/*
 * Describes the coupon pages, gathered from the coupons-center, send-coupon and market/watchword
 * folders. Each entry pairs a window with a lazy import that runs when its load is called. Windows
 * come from the shared titled helper, except for the two balance coupon pages, which use the local
 * pulled helper to turn on pull-down refresh.
 */
import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

/**
 * Returns a new object on each call, so the two pages that use it share no state. For example,
 * pulled('余额券') gives that title, enablePullDownRefresh: true and a white background.
 */
const pulled = (navigationBarTitleText: string) => ({
  navigationBarTitleText,
  enablePullDownRefresh: true,
  backgroundColor: '#fff',
})

export const coupons: Pages = {
  'subpackages/coupons-center/index': {
    window: titled('我的优惠券'),
    load: () => import('@/subpackages/coupons-center'),
  },
  'subpackages/coupons-center/pages/online-coupons/index': {
    window: titled('线上券'),
    load: () => import('@/subpackages/coupons-center/pages/online-coupons'),
  },
  'subpackages/coupons-center/pages/offline-coupons/index': {
    window: titled('线下券'),
    load: () => import('@/subpackages/coupons-center/pages/offline-coupons'),
  },
  'subpackages/coupons-center/pages/history-coupons/index': {
    window: titled('历史优惠券'),
    load: () => import('@/subpackages/coupons-center/pages/history-coupons'),
  },
  'subpackages/coupons-center/pages/history-offline-coupons/index': {
    window: titled('历史优惠券'),
    // This page has the same title as history-coupons but its own module. Tell the two apart by
    // route, not by title.
    load: () => import('@/subpackages/coupons-center/pages/history-offline-coupons'),
  },
  'subpackages/coupons-center/pages/my-balance-coupons/index': {
    window: pulled('余额券'),
    needsSubsite: true,
    load: () => import('@/subpackages/coupons-center/pages/my-balance-coupons'),
  },
  'subpackages/coupons-center/pages/balance-coupon-detail/index': {
    window: pulled('余额明细'),
    // The balance list carries needsSubsite, while this detail page does not.
    load: () => import('@/subpackages/coupons-center/pages/balance-coupon-detail'),
  },
  'subpackages/send-coupon/pages/coupon-details/index': {
    window: titled('优惠券详情'),
    load: () => import('@/subpackages/send-coupon/pages/coupon-details'),
  },
  'subpackages/send-coupon/pages/coupon-merchant-details/index': {
    window: titled('专柜列表'),
    load: () => import('@/subpackages/send-coupon/pages/coupon-merchant-details'),
  },
  'subpackages/market/watchword/index': {
    window: titled('口令领券'),
    needsSubsite: true,
    load: () => import('@/subpackages/market/watchword'),
  },
  'subpackages/market/watchword/pages/rule/index': {
    window: titled('活动规则', '#fff'),
    load: () => import('@/subpackages/market/watchword/pages/rule'),
  },
}
