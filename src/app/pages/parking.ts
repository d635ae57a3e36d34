/*
 * Registers the parking pages: paying, records, cars, finding a car and invoices. Five entries
 * carry needsSubsite: the fee page, simplicity-home, the checkout, the records and the parking
 * invoice. Windows come from titled or from the local onWhite helper, apart from the payment
 * result, which spells out its own grey.
 */
import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

/**
 * Builds a plain window without going through titled, so the page gets only these two settings.
 * For example, onWhite('停车说明') returns that title with backgroundColor '#fff'.
 */
const onWhite = (navigationBarTitleText: string) => ({ navigationBarTitleText, backgroundColor: '#fff' })

export const parking: Pages = {
  'subpackages/parking-fee/index': {
    window: titled('停车缴费'),
    needsSubsite: true,
    load: () => import('@/subpackages/parking-fee'),
  },
  'subpackages/parking-fee/pages/simplicity-home/index': {
    window: onWhite('停车服务'),
    needsSubsite: true,
    load: () => import('@/subpackages/parking-fee/pages/simplicity-home'),
  },
  'subpackages/parking-fee/pages/parking-fee-checkout/index': {
    window: titled('停车缴费'),
    needsSubsite: true,
    load: () => import('@/subpackages/parking-fee/pages/parking-fee-checkout'),
  },
  'subpackages/parking-fee/pages/parking-fee-pay-result/index': {
    window: { navigationBarTitleText: '支付成功', backgroundColor: '#f6f6f6' },
    // The checkout before this page carries needsSubsite, but the result page does not.
    load: () => import('@/subpackages/parking-fee/pages/parking-fee-pay-result'),
  },
  'subpackages/parking-fee/pages/parking-fee-records/index': {
    window: titled('缴费记录'),
    needsSubsite: true,
    load: () => import('@/subpackages/parking-fee/pages/parking-fee-records'),
  },
  'subpackages/parking-fee/pages/my-cars/index': {
    window: titled('我的车辆'),
    load: () => import('@/subpackages/parking-fee/pages/my-cars'),
  },
  'subpackages/parking-fee/pages/cars-addition/index': {
    window: titled('添加车辆', '#fff'),
    load: () => import('@/subpackages/parking-fee/pages/cars-addition'),
  },
  'subpackages/parking-fee/pages/parking-explain/index': {
    window: onWhite('停车说明'),
    load: () => import('@/subpackages/parking-fee/pages/parking-explain'),
  },
  'subpackages/parking-fee/pages/find-cars/index': {
    window: onWhite('寻找车辆'),
    load: () => import('@/subpackages/parking-fee/pages/find-cars'),
  },
  'subpackages/parking-fee/pages/parking-invoice/index': {
    window: titled('停车发票'),
    needsSubsite: true,
    load: () => import('@/subpackages/parking-fee/pages/parking-invoice'),
  },
}
