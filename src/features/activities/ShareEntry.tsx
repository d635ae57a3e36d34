import { Text } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { MallActivityDetail } from '@/store/records/mallActivity'
import { getImageUrlByGlobal } from '@/store/theme'

import { OverrideActivitySharePop } from './OverrideActivitySharePop'

/** The share icon of a card or row, where the activity may be shared. */
export function ShareEntry({ activity, hasLabel }: { activity: MallActivityDetail; hasLabel?: boolean }) {
  const look = useLook()
  if (!activity.basicInfo?.canShare) return null
  return (
    <OverrideActivitySharePop entity={activity} style={look.entry}>
      <ImagePlus src={getImageUrlByGlobal('mall-activity/icon-mall-activity-share.png')} style={look.icon} />
      {hasLabel && <Text style={look.label}>分享</Text>}
    </OverrideActivitySharePop>
  )
}

const useLook = createLook({
  entry: { alignItems: 'center', marginLeft: 'auto', paddingLeft: 16, paddingVertical: 4, rowGap: 4 },
  icon: { width: 32, height: 32 },
  label: { fontSize: 20, color: '#666' },
})
