import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { ActivityPicture } from '@/features/activities/ActivityPicture'
import { ActivityListLayout, describeActivityTime } from '@/features/activities/activityTexts'
import type { MallActivityDetail } from '@/store/records/mallActivity'
import { getImageUrlByGlobal } from '@/store/theme'

/** Which activity the tickets are for. */
export function ActivityInfo({ activity }: { activity: MallActivityDetail }) {
  const look = useLook()
  const { name, address, addressName } = activity.basicInfo ?? {}
  return (
    <View style={look.info}>
      <ActivityPicture activity={activity} style={look.picture} />
      <View style={look.facts}>
        <Text numberOfLines={1} style={look.name}>
          {name}
        </Text>
        <Fact
          icon="mall-activity/icon-time.png"
          text={describeActivityTime(activity, ActivityListLayout.Double)}
        />
        <Fact icon="mall-activity/icon-adress.png" text={[address, addressName].filter(Boolean).join('|')} />
      </View>
    </View>
  )
}

function Fact({ icon, text }: { icon: string; text: string }) {
  const look = useLook()
  if (!text) return null
  return (
    <View style={look.fact}>
      <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
      <Text numberOfLines={2} style={look.text}>
        {text}
      </Text>
    </View>
  )
}

const useLook = createLook({
  info: { flexDirection: 'row', columnGap: 24, padding: 32, backgroundColor: '#fff' },
  picture: { width: 280, height: 210, borderRadius: 16 },
  facts: { flex: 1, rowGap: 16 },
  name: { fontSize: 32, fontWeight: 500, color: '#000' },
  fact: { flexDirection: 'row', columnGap: 8 },
  icon: { width: 32, height: 32 },
  text: { flex: 1, fontSize: 24, lineHeight: 32, color: '#999' },
})
