import { withPointsFrame } from '@/features/points/withPointsFrame'

import { pointsAccounts } from './pointsAccounts'
import { PointsPage } from './PointsPage'

const MyPoints = () => <PointsPage account={pointsAccounts.ordinary} />

export default withPointsFrame(MyPoints)
