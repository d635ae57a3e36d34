import { ConsigneeTagEnum } from '@/common/enums/order'

export const tagLabels: Partial<Record<string, string>> = {
  [ConsigneeTagEnum.Home]: '家',
  [ConsigneeTagEnum.Office]: '公司',
}
