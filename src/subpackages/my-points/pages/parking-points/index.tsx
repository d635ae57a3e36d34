import { useAfterLoad } from '@/components/hooks/useAfterLoad'
import { useLoad } from '@/components/hooks/useLoad'
import { withPointsFrame } from '@/features/points/withPointsFrame'
import { showToast } from '@/platform/overlays/toast'
import { getAvailableSubsites } from '@/session/mall/availableSubsites'
import { getCurrentSubsite } from '@/store/selectors'

import { pointsAccounts } from '../../pointsAccounts'
import { PointsPage } from '../../PointsPage'

function IntegralDetail() {
  const available = useLoad(getAvailableSubsites, [], undefined, { keep: true })
  useAfterLoad(available, (subsites) => {
    // None at all came where they could not be read.
    if (subsites.length > 0 && !subsites.some(({ id }) => id === getCurrentSubsite()?.id))
      showToast({ title: '该门店没有停车积分～' })
  })
  return <PointsPage account={pointsAccounts.parking} />
}

export default withPointsFrame(IntegralDetail)
