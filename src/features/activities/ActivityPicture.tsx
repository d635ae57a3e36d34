import { type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { MallActivityStatus } from '@/common/enums/mallActivity'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import type { MallActivityDetail } from '@/store/records/mallActivity'
import { getImageUrlByGlobal } from '@/store/theme'

import { transformStatusText } from './activityTexts'

interface Props {
  activity: MallActivityDetail
  /** A small tab in the corner tells whether the activity has begun. */
  showStatus?: boolean
  style: StyleProp<ViewStyle>
}

export function ActivityPicture({ activity: { basicInfo, pageInfo }, showStatus, style }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const status = showStatus && transformStatusText(basicInfo?.status)
  const isRunning = basicInfo?.status === MallActivityStatus.Started
  return (
    <View style={[look.picture, style]}>
      <BackgroundImage
        src={pageInfo?.picture?.url || getImageUrlByGlobal('icon_parking_invoice_empty.png')}
      />
      {!!status && <Text style={[look.status, isRunning && { backgroundColor: primary }]}>{status}</Text>}
    </View>
  )
}

const useLook = createLook({
  picture: { alignItems: 'flex-start', overflow: 'hidden', backgroundColor: '#f6f6f6' },
  status: {
    paddingHorizontal: 14,
    overflow: 'hidden',
    borderBottomRightRadius: 16,
    fontSize: 20,
    lineHeight: 36,
    color: '#fff',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
})
