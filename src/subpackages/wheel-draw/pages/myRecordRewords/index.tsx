import { Pressable, Text } from 'react-native'

import { RewardRecordStatus, RewardType } from '@/common/enums/campaign'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'
import { RewardRecordRow } from '@/features/games/RewardRecordList'
import { rewardRecordsPage } from '@/features/games/rewardRecordsPage'
import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import type { Id } from '@/services/client'
import type { RewardRecord } from '@/services/games/lottery'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/wheel-draw/pages/myRecordRewords/index': { id?: Id }
  }
}

/** Where a reward that has arrived can be found. */
const places: Partial<Record<RewardType, string>> = {
  [RewardType.Coupon]: 'service.coupon',
  [RewardType.OnlineCoupon]: 'service.coupon',
  [RewardType.OfflineCoupon]: 'service.coupon',
  [RewardType.Point]: 'service.myPoint',
  [RewardType.Gold]: 'service.myGolds',
}

function LookButton({ record: { status, reward } }: { record: RewardRecord }) {
  const look = useLook()
  const touchArea = useTouchArea()
  const target = reward?.rewardType && places[reward.rewardType]
  if (status !== RewardRecordStatus.Issued || !target) return null
  return (
    <Pressable
      role="button"
      {...touchArea}
      style={look.button}
      onPress={() => navigateToNamed(OperatorType.Navigate, { target })}
    >
      <Text style={look.label}>去查看</Text>
    </Pressable>
  )
}

const useLook = createLook({
  button: {
    height: 50,
    paddingHorizontal: 16,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 25,
    borderColor: '#007046',
  },
  label: { fontSize: 22, color: '#007046' },
})

export default rewardRecordsPage({
  renderRow: (record) => (
    <RewardRecordRow record={record}>
      <LookButton record={record} />
    </RewardRecordRow>
  ),
})
