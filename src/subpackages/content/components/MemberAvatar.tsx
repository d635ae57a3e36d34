import { Pressable, View } from 'react-native'

import { useTouchArea } from '@/components/hooks/useTouchArea'
import { Avatar } from '@/components/pictures/Avatar'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { scaled, useWindow } from '@/platform/window'

interface Props {
  src?: string | null
  /** The member's identity mark. */
  badge?: string | null
  /** Both in design pixels. */
  size: number
  badgeSize: number
  ringColor?: string
  /** Makes it the way to the member's home. */
  onPress?: () => void
  name?: string | null
}

export function MemberAvatar({ src, badge, size, badgeSize, ringColor, onPress, name }: Props) {
  const { width } = useWindow()
  const touchArea = useTouchArea()
  const circle = (side: number) => {
    const length = scaled(side, width)
    return {
      position: 'absolute',
      right: 0,
      bottom: 0,
      width: length,
      height: length,
      borderRadius: length,
    } as const
  }
  const face = (
    <View>
      <Avatar src={src ?? undefined} size={size / 2} />
      {!!ringColor && <View style={[circle(size), { borderWidth: 1, borderColor: ringColor }]} />}
      {!!badge && <ImagePlus src={badge} alt="认证标识" style={circle(badgeSize)} />}
    </View>
  )
  if (!onPress) return face
  return (
    <Pressable role="link" aria-label={`${name ?? 'Ta'}的主页`} {...touchArea} onPress={onPress}>
      {face}
    </Pressable>
  )
}
