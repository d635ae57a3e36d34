import { useLoad } from '@/components/hooks/useLoad'
import { withPointsFrame } from '@/features/points/withPointsFrame'
import { showToast } from '@/platform/overlays/toast'
import { getAvailableSubsites } from '@/session/mall/availableSubsites'
import { getCurrentSubsite } from '@/store/selectors'

import { pointsAccounts } from '../../pointsAccounts'
import { PointsPage } from '../../PointsPage'

async function tellIfMallHasNone(signal: AbortSignal) {
  const available = await getAvailableSubsites()
  if (!signal.aborted && !available.some(({ id }) => id === getCurrentSubsite()?.id))
    showToast({ title: '该门店没有停车积分～' })
}

function IntegralDetail() {
  useLoad(tellIfMallHasNone, [], undefined, { keep: true })
  return <PointsPage account={pointsAccounts.parking} />
}

export default withPointsFrame(IntegralDetail)
