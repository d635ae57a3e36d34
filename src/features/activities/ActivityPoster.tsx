import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { PosterPicture } from '@/components/poster/Poster'
import type { MallActivityDetail } from '@/store/records/mallActivity'

import { ActivityListLayout, describeActivityTime } from './activityTexts'

export interface PosterMaterial {
  picture: string
  code: string
}

export function ActivityPoster({
  activity,
  picture,
  code,
}: PosterMaterial & { activity: MallActivityDetail }) {
  const look = useLook()
  return (
    <>
      <PosterPicture src={picture} resizeMode="cover" style={look.picture} />
      <Text numberOfLines={2} allowFontScaling={false} style={look.name}>
        {activity.basicInfo?.name}
      </Text>
      <Text allowFontScaling={false} style={look.time}>
        {describeActivityTime(activity, ActivityListLayout.Double)}
      </Text>
      <View role="img" aria-label="小程序码" style={look.codeArea}>
        <PosterPicture src={code} style={look.code} />
      </View>
    </>
  )
}

const useLook = createLook({
  picture: { width: 560, height: 560 },
  name: {
    position: 'absolute',
    top: 594,
    left: 32,
    width: 320,
    fontSize: 28,
    lineHeight: 40,
    fontWeight: 500,
    color: '#111',
  },
  time: { position: 'absolute', top: 694, left: 32, fontSize: 24, lineHeight: 32, color: '#666' },
  codeArea: { position: 'absolute', top: 592, left: 384 },
  code: { width: 144, height: 144 },
})
