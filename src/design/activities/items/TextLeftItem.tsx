import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ActivityPicture } from '@/features/activities/ActivityPicture'
import { ActivityTags } from '@/features/activities/ActivityTags'
import { transformStatusText } from '@/features/activities/activityTexts'
import { JoinButton } from '@/features/activities/JoinButton'
import { NoticeLine } from '@/features/activities/NoticeLine'
import { onActivityClick } from '@/features/activities/onActivityClick'
import { getNoRegistrationText, getWaitingNotice } from '@/features/activities/participation'
import { useActivitySwitches } from '@/features/activities/useActivitySwitches'
import type { MallActivityDetail } from '@/store/records/mallActivity'

import { CardLayoutEnum, getTimeText } from './itemSettings'

export function TextLeftItem({ activity }: { activity: MallActivityDetail }) {
  const look = useLook()
  const { showStatus } = useActivitySwitches()
  const { name, addressName, activityTags, status } = activity.basicInfo ?? {}
  const noRegistration = getNoRegistrationText(activity)
  const notice = noRegistration ? { text: noRegistration, isMuted: true } : getWaitingNotice(activity)
  const open = () => onActivityClick(activity)
  return (
    <Pressable accessible={false} role="link" style={look.item} onPress={open}>
      <View style={look.top}>
        <View style={look.texts}>
          <Text numberOfLines={2} style={look.name}>
            {name}
          </Text>
          {!!addressName && (
            <Text numberOfLines={2} style={look.fact}>
              {addressName}
            </Text>
          )}
          <ActivityTags tags={activityTags} />
          <Text style={look.fact}>{getTimeText(activity, CardLayoutEnum.TextLeftImageRight)}</Text>
        </View>
        <ActivityPicture activity={activity} style={look.picture} />
      </View>
      <View style={look.foot}>
        {notice ? <NoticeLine notice={notice} /> : <JoinButton activity={activity} onPress={open} />}
        {showStatus && <Text style={look.status}>{transformStatusText(status)}</Text>}
      </View>
    </Pressable>
  )
}

const useLook = createLook({
  item: { paddingVertical: 28, rowGap: 16, borderBottomWidth: 1, borderColor: '#e3e3e3' },
  top: { flexDirection: 'row', columnGap: 24 },
  texts: { flex: 1 },
  name: { fontSize: 32, lineHeight: 44, fontWeight: 500, color: '#000' },
  fact: { marginTop: 12, fontSize: 24, lineHeight: 34, color: '#666' },
  picture: { width: 240, height: 180, borderRadius: 12 },
  foot: { minHeight: 56, flexDirection: 'row', alignItems: 'center', columnGap: 24 },
  status: { marginLeft: 'auto', fontSize: 24, color: '#999' },
})
