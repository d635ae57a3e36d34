import { Pressable, Text } from 'react-native'

import { NoteTheme } from '@/common/enums/content'
import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'

interface Props {
  isFollowed: boolean
  /** In place of "关注" and "已关注". */
  label?: string
  theme?: NoteTheme
  onPress: () => void
}

interface Paint {
  color: string
  backgroundColor?: string
  borderWidth?: number
  opacity?: number
}

type Tones = Pick<ReturnType<typeof useThemeTones>, 'primary' | 'isSimple'>

function paintOf(isFollowed: boolean, isDark: boolean, { primary, isSimple }: Tones): Paint {
  const faded = isFollowed ? 0.5 : 1
  if (isSimple)
    return isDark
      ? { color: hexToRgba('#FFFFFF', faded), backgroundColor: hexToRgba('#FFFFFF', 0.3) }
      : { color: '#000000', borderWidth: 1, opacity: faded }
  if (!isFollowed) return { color: '#ffffff', backgroundColor: primary }
  return isDark
    ? { color: '#ffffff', backgroundColor: hexToRgba('#000000', 0.5) }
    : { color: '#999999', backgroundColor: '#F6F6F6' }
}

export function FollowButton({ isFollowed, label, theme, onPress }: Props) {
  const look = useLook()
  const { color, ...box } = paintOf(isFollowed, theme === NoteTheme.Dark, useThemeTones())
  return (
    <Pressable role="button" {...useTouchArea()} style={[look.button, box]} onPress={() => onPress()}>
      <Text style={[look.label, { color }]}>{label ?? (isFollowed ? '已关注' : '关注')}</Text>
    </Pressable>
  )
}

const useLook = createLook(
  {
    button: {
      minWidth: 128,
      height: 56,
      paddingHorizontal: 12,
      borderRadius: 28,
      borderColor: '#000000',
      alignItems: 'center',
      justifyContent: 'center',
    },
    label: { fontSize: 24 },
  },
  { button: { height: 48 } },
)
