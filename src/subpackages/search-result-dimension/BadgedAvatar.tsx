import { View } from 'react-native'

import { Avatar } from '@/components/pictures/Avatar'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { scaled } from '@/platform/window'

interface Props {
  avatarUrl?: string | null
  cornerIconUrl?: string | null
  /** In design pixels. */
  size: number
}

const LEAST_BADGE = 20

/** A member's picture with the badge of who they are. */
export function BadgedAvatar({ avatarUrl, cornerIconUrl, size }: Props) {
  const side = scaled(Math.max(size / 4, LEAST_BADGE))
  return (
    <View>
      <Avatar src={avatarUrl ?? undefined} size={size / 2} />
      {!!cornerIconUrl && (
        <ImagePlus
          src={cornerIconUrl}
          style={{ position: 'absolute', right: 0, bottom: 0, width: side, height: side, borderRadius: side }}
        />
      )}
    </View>
  )
}
