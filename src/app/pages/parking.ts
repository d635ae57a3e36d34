import type { Pages } from '@/platform/navigation/pageTable'

const onGrey = (navigationBarTitleText: string) => ({ navigationBarTitleText, backgroundColor: '#f6f6f6' })
const onWhite = (navigationBarTitleText: string) => ({ navigationBarTitleText, backgroundColor: '#fff' })
const scrollsItself = { disableScroll: true }

export const parking: Pages = {
  'subpackages/parking-fee/index': {
    window: { ...onGrey('停车缴费'), ...scrollsItself },
    needsSubsite: true,
    load: () => import('@/subpackages/parking-fee'),
  },
  'subpackages/parking-fee/pages/simplicity-home/index': {
    window: onWhite('停车服务'),
    needsSubsite: true,
    load: () => import('@/subpackages/parking-fee/pages/simplicity-home'),
  },
  'subpackages/parking-fee/pages/parking-fee-checkout/index': {
    window: { ...onGrey('停车缴费'), ...scrollsItself },
    needsSubsite: true,
    load: () => import('@/subpackages/parking-fee/pages/parking-fee-checkout'),
  },
  'subpackages/parking-fee/pages/parking-fee-pay-result/index': {
    window: onGrey('支付成功'),
    load: () => import('@/subpackages/parking-fee/pages/parking-fee-pay-result'),
  },
  'subpackages/parking-fee/pages/parking-fee-records/index': {
    window: { ...onGrey('缴费记录'), ...scrollsItself },
    needsSubsite: true,
    load: () => import('@/subpackages/parking-fee/pages/parking-fee-records'),
  },
  'subpackages/parking-fee/pages/my-cars/index': {
    window: { ...onGrey('我的车辆'), ...scrollsItself },
    load: () => import('@/subpackages/parking-fee/pages/my-cars'),
  },
  'subpackages/parking-fee/pages/cars-addition/index': {
    window: { ...onWhite('添加车辆'), ...scrollsItself },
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
    window: { ...onGrey('停车发票'), ...scrollsItself },
    needsSubsite: true,
    load: () => import('@/subpackages/parking-fee/pages/parking-invoice'),
  },
}
