/*
 * Registers the invoice pages, from the invoice centre through applying, previewing and history to
 * the saved invoice titles. Half of the twelve entries carry needsSubsite: the centre,
 * open-invoice, my-invoice, parking-orders, invoice-history and title-list. The others, such as
 * the apply, checkout and detail pages, open without it. A new page therefore needs a deliberate
 * choice about the flag, since neither case is the default by number.
 */
import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const invoices: Pages = {
  'subpackages/invoice/index': {
    window: titled('发票中心'),
    needsSubsite: true,
    load: () => import('@/subpackages/invoice'),
  },
  'subpackages/invoice/pages/open-invoice/index': {
    window: titled('开发票'),
    needsSubsite: true,
    load: () => import('@/subpackages/invoice/pages/open-invoice'),
  },
  'subpackages/invoice/pages/my-invoice/index': {
    window: titled('我的发票'),
    needsSubsite: true,
    load: () => import('@/subpackages/invoice/pages/my-invoice'),
  },
  'subpackages/invoice/pages/invoice-apply/index': {
    window: titled('申请发票', '#fff'),
    load: () => import('@/subpackages/invoice/pages/invoice-apply'),
  },
  'subpackages/invoice/pages/invoice-checkout/index': {
    window: titled('填写发票信息', '#fff'),
    load: () => import('@/subpackages/invoice/pages/invoice-checkout'),
  },
  'subpackages/invoice/pages/invoice-detail/index': {
    window: titled('发票详情'),
    load: () => import('@/subpackages/invoice/pages/invoice-detail'),
  },
  'subpackages/invoice/pages/parking-orders/index': {
    window: titled('停车订单'),
    needsSubsite: true,
    load: () => import('@/subpackages/invoice/pages/parking-orders'),
  },
  'subpackages/invoice/pages/invoice-preview/index': {
    window: titled('预览发票'),
    load: () => import('@/subpackages/invoice/pages/invoice-preview'),
  },
  'subpackages/invoice/pages/invoice-rules/index': {
    window: { navigationBarTitleText: '发票开具规则', backgroundColor: '#fff' },
    // This is the one window here written as a literal instead of through titled, so a change
    // inside titled does not affect it.
    load: () => import('@/subpackages/invoice/pages/invoice-rules'),
  },
  'subpackages/invoice/pages/invoice-history/index': {
    window: titled('开票历史'),
    needsSubsite: true,
    load: () => import('@/subpackages/invoice/pages/invoice-history'),
  },
  'subpackages/invoice/pages/title-list/index': {
    window: titled('抬头管理'),
    needsSubsite: true,
    load: () => import('@/subpackages/invoice/pages/title-list'),
  },
  'subpackages/invoice/pages/invoice-title/index': {
    window: titled('添加发票抬头', '#fff'),
    // The list of titles carries needsSubsite, but this page for adding one does not.
    load: () => import('@/subpackages/invoice/pages/invoice-title'),
  },
}
