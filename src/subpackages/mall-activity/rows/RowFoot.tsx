import { View } from 'react-native'

import { createLook } from '@/components/look'
import { getJoinText } from '@/features/activities/activityTexts'
import { JoinButton } from '@/features/activities/JoinButton'
import { NoticeLine } from '@/features/activities/NoticeLine'
import { getNoRegistrationText, getStatusLine } from '@/features/activities/participation'
import type { MallActivityDetail } from '@/store/records/mallActivity'

import { ActivityPrice } from '../ActivityPrice'

interface Props {
  activity: MallActivityDetail
  showStock?: boolean
  onJoin: () => void
}

/** What taking part costs, how the registration stands, and the way to it. */
export function RowFoot({ activity, showStock, onJoin }: Props) {
  const look = useLook()
  const noRegistration = getNoRegistrationText(activity)
  return (
    <View style={look.foot}>
      {noRegistration ? (
        <NoticeLine notice={{ text: noRegistration, isMuted: true }} />
      ) : (
        <>
          <View style={look.facts}>
            <ActivityPrice
              small
              ticketPurchaseInfo={activity.ticketPurchaseInfo}
              joinText={getJoinText(activity.basicInfo?.type)}
            />
            <NoticeLine notice={getStatusLine(activity, { showStock })} style={look.notice} />
          </View>
          <JoinButton activity={activity} onPress={onJoin} />
        </>
      )}
    </View>
  )
}

const useLook = createLook({
  foot: { minHeight: 56, marginTop: 20, flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  facts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 16 },
  notice: { fontSize: 22 },
})
