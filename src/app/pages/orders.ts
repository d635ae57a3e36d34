/*
 * Maps the order, deposit, logistics and trade result routes to their pages. Every window is
 * titled with a title alone, so all of them share the helper's default background and change
 * together if that default changes.
 */
import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const orders: Pages = {
  'subpackages/my-orders/index': {
    window: titled('我的订单'),
    load: () => import('@/subpackages/my-orders'),
  },
  'subpackages/order-manage/index': {
    window: titled('我的订单'),
    // This page and my-orders are both titled 我的订单 but load different modules. Make sure which
    // route a link uses before changing either page.
    load: () => import('@/subpackages/order-manage'),
  },
  'subpackages/order-manage/pages/stored-value-card-orders/index': {
    window: titled('我的储值卡'),
    load: () => import('@/subpackages/order-manage/pages/stored-value-card-orders'),
  },
  'subpackages/order-manage/pages/deposit-orders/index': {
    window: titled('订金订单'),
    load: () => import('@/subpackages/order-manage/pages/deposit-orders'),
  },
  'subpackages/order-manage/pages/deposit-order-info/index': {
    window: titled('订金订单详情'),
    load: () => import('@/subpackages/order-manage/pages/deposit-order-info'),
  },
  'subpackages/order-detail/index': {
    window: titled('订单详情'),
    load: () => import('@/subpackages/order-detail'),
  },
  'subpackages/my-logistics-detail/index': {
    window: titled('物流详情'),
    load: () => import('@/subpackages/my-logistics-detail'),
  },
  'subpackages/trade-result/index': {
    window: titled('交易成功'),
    load: () => import('@/subpackages/trade-result'),
  },
}
