import { type StyleProp, Text, type TextStyle } from 'react-native'

import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

import { formatTimeLeft } from './activityTexts'
import type { Notice } from './participation'

export function NoticeLine({ notice, style }: { notice?: Notice; style?: StyleProp<TextStyle> }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const timeLeft = formatTimeLeft(useDeadline(notice?.until))
  if (!notice || (notice.until && !timeLeft)) return null
  return (
    <Text style={[look.line, { color: notice.isMuted ? '#999' : primary }, style]}>
      {notice.text}
      {timeLeft}
    </Text>
  )
}

const useLook = createLook({
  line: { flexShrink: 1, fontSize: 24, lineHeight: 34, fontVariant: ['tabular-nums'] },
})
