import { DepositOrdersStatus } from '@/common/enums/order'

export const depositStatusLabels: Partial<Record<string, string>> = {
  [DepositOrdersStatus.Payment]: '待使用',
  [DepositOrdersStatus.Used]: '已完成',
  [DepositOrdersStatus.Refunding]: '退款中',
  [DepositOrdersStatus.Cancelled]: '已退款',
}
