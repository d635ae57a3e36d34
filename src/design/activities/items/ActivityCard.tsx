import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { ActivityPicture } from '@/features/activities/ActivityPicture'
import { JoinButton } from '@/features/activities/JoinButton'
import { NoticeLine } from '@/features/activities/NoticeLine'
import { onActivityClick } from '@/features/activities/onActivityClick'
import { getNoRegistrationText, getStatusLine } from '@/features/activities/participation'
import { ShareEntry } from '@/features/activities/ShareEntry'
import { useActivitySwitches } from '@/features/activities/useActivitySwitches'
import { scaled, useWindow } from '@/platform/window'
import type { MallActivityDetail } from '@/store/records/mallActivity'
import { getImageUrlByGlobal } from '@/store/theme'

import { CardLayoutEnum, type CardSettings, getTimeText } from './itemSettings'

interface Props {
  activity: MallActivityDetail
  layout: CardLayoutEnum
  card?: CardSettings
}

export function ActivityCard({ activity, layout, card }: Props) {
  const look = useLook()
  const { width } = useWindow()
  const { showStatus, showStock } = useActivitySwitches()
  const isNarrow = layout === CardLayoutEnum.LineOfTwo
  const isLarge = !isNarrow && layout !== CardLayoutEnum.ScrollX
  const open = () => onActivityClick(activity)

  const { borderRadius, border, boxShadow } = card?.style ?? {}
  const frame = {
    borderRadius: scaled(borderRadius ?? 0, width),
    borderWidth: border === 'none' && boxShadow === 'none' ? 0 : 1,
  }
  const fontWeight = Number(card?.title?.style?.fontWeight) === 700 ? 'bold' : 'normal'
  const noRegistration = getNoRegistrationText(activity)
  const notice = noRegistration
    ? { text: noRegistration, isMuted: true }
    : getStatusLine(activity, { isNarrow, showStock })

  return (
    <Pressable accessible={false} role="link" style={[look.card, frame]} onPress={open}>
      <ActivityPicture
        activity={activity}
        showStatus={showStatus}
        style={isNarrow ? look.narrowPicture : look.picture}
      />
      <View style={[look.body, isNarrow && look.narrowBody]}>
        <View style={look.row}>
          <View style={look.title}>
            <Text numberOfLines={2} style={[look.name, isNarrow && look.narrowName, { fontWeight }]}>
              {activity.basicInfo?.name}
            </Text>
            <TimeLine text={getTimeText(activity, layout)} hasIcon={isNarrow} />
          </View>
          {isLarge && <ShareEntry activity={activity} hasLabel />}
        </View>
        {!(isLarge && noRegistration) && (
          <View style={[look.row, look.foot]}>
            <View style={look.title}>
              <NoticeLine notice={notice} />
            </View>
            {isLarge ? <JoinButton activity={activity} onPress={open} /> : <ShareEntry activity={activity} />}
          </View>
        )}
      </View>
    </Pressable>
  )
}

function TimeLine({ text, hasIcon }: { text: string; hasIcon: boolean }) {
  const look = useLook()
  if (!hasIcon) return <Text style={look.time}>活动时间： {text}</Text>
  return (
    <View style={look.row}>
      <ImagePlus src={getImageUrlByGlobal('mall-activity/icon-mall-activity-time.png')} style={look.clock} />
      <Text style={[look.time, look.narrowTime]}> {text}</Text>
    </View>
  )
}

const useLook = createLook({
  card: { flexGrow: 1, overflow: 'hidden', borderColor: '#e3e3e3', backgroundColor: '#fff' },
  picture: { aspectRatio: 750 / 420 },
  narrowPicture: { aspectRatio: 1.4 },
  body: { flexGrow: 1, justifyContent: 'space-between', padding: 24, rowGap: 16 },
  narrowBody: { padding: 18, rowGap: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  foot: { minHeight: 40 },
  title: { flex: 1, rowGap: 8 },
  name: { fontSize: 32, lineHeight: 44, color: '#000' },
  narrowName: { fontSize: 28, lineHeight: 40 },
  time: { flexShrink: 1, fontSize: 22, lineHeight: 32, color: '#999' },
  narrowTime: { fontSize: 20 },
  clock: { width: 22, height: 22 },
})
