import { SettlementNavBarEnum } from '@/common/enums/distribution'

export interface SettlementTab {
  status: SettlementNavBarEnum
  title: string
}

const withdrawn = { status: SettlementNavBarEnum.Withdrawn, title: '已提现' }

export const settlementTabs: SettlementTab[] = [
  withdrawn,
  { status: SettlementNavBarEnum.Settled, title: '已结算' },
  { status: SettlementNavBarEnum.Unsettlement, title: '未结算' },
  { status: SettlementNavBarEnum.Canceled, title: '已取消' },
]

export const tabOf = (status?: string) => settlementTabs.find((tab) => tab.status === status) ?? withdrawn
