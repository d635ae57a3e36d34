/*
 * Holds the routes for becoming a distributor, signing, settlement and withdrawal. Every window is
 * built by titled with an explicit background, either the local GREY or the slightly lighter
 * '#f6f6f6'. No entry carries needsSubsite, and each page module is imported only when its load is
 * called.
 */
import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

/**
 * This is the same value as the app-wide window background in the app config, but the two are
 * separate literals. Changing one leaves the other as it was.
 */
const GREY = '#f4f4f4'

export const distribution: Pages = {
  'subpackages/distribution/index': {
    window: titled('分销主页', '#f6f6f6'),
    load: () => import('@/subpackages/distribution'),
  },
  'subpackages/distribution/pages/apply-distributor/index': {
    window: titled('申请人信息', GREY),
    load: () => import('@/subpackages/distribution/pages/apply-distributor'),
  },
  'subpackages/distribution/pages/settlement-record/index': {
    window: titled('结算记录', GREY),
    load: () => import('@/subpackages/distribution/pages/settlement-record'),
  },
  'subpackages/distribution/pages/withdraw/index': {
    window: titled('提现', GREY),
    load: () => import('@/subpackages/distribution/pages/withdraw'),
  },
  'subpackages/distribution/pages/upload-identity-card/index': {
    window: titled('申请分销员', GREY),
    load: () => import('@/subpackages/distribution/pages/upload-identity-card'),
  },
  'subpackages/distribution/pages/upload-chinaums-info/index': {
    window: titled('签约资料', '#f6f6f6'),
    // This page, the distribution home and the balance page use '#f6f6f6' directly, so an edit to
    // GREY does not reach them.
    load: () => import('@/subpackages/distribution/pages/upload-chinaums-info'),
  },
  'subpackages/distribution/pages/distribution-protocol/index': {
    window: titled('电子协议', GREY),
    load: () => import('@/subpackages/distribution/pages/distribution-protocol'),
  },
  'subpackages/distribution/pages/distribution-withdraw-affirm/index': {
    window: titled('提现', GREY),
    load: () => import('@/subpackages/distribution/pages/distribution-withdraw-affirm'),
  },
  'subpackages/distribution/pages/distribution-bankcard/index': {
    window: titled('提现', GREY),
    // The withdraw, withdraw-affirm and bankcard pages are all titled 提现, so the title bar does
    // not show which of the three is open.
    load: () => import('@/subpackages/distribution/pages/distribution-bankcard'),
  },
  'subpackages/distribution/pages/distribution-bankcard-info/index': {
    window: titled('银行卡信息', GREY),
    load: () => import('@/subpackages/distribution/pages/distribution-bankcard-info'),
  },
  'subpackages/distribution/pages/distribution-balance/index': {
    window: titled('收支记录', '#f6f6f6'),
    load: () => import('@/subpackages/distribution/pages/distribution-balance'),
  },
}
