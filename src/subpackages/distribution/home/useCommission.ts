import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import {
  type CommissionAccount,
  getDistributionCommissionAccount,
  getDistributionSettlementData,
  type SettlementOverview,
} from '@/services/distribution/distribution'
import { orNothing } from '@/session/orNothing'

export type Commission = CommissionAccount & SettlementOverview

async function loadCommission(): Promise<Commission> {
  const [account, overview] = await Promise.all([
    getDistributionCommissionAccount(),
    orNothing(getDistributionSettlementData),
  ])
  return {
    ...account.data,
    totalCumulativeAmount: overview?.data?.totalCumulativeAmount,
    waitingSettlementAmount: overview?.data?.waitingSettlementAmount,
  }
}

export const useCommission = (isDistributor: boolean) => useLoadOnShow(isDistributor && loadCommission)
