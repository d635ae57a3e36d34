import type { ReactNode } from 'react'
import { Pressable, View } from 'react-native'

import { createLook } from '@/components/look'
import { ActivityPicture } from '@/features/activities/ActivityPicture'
import { ActivityListLayout } from '@/features/activities/activityTexts'
import { onActivityClick } from '@/features/activities/onActivityClick'
import { useWindow } from '@/platform/window'

import { RowFoot } from './RowFoot'
import { getRowFrame, type RowProps } from './rowProps'

interface Props extends RowProps {
  /** Where the row is wide enough for picture and texts side by side. */
  pictureSide: 'left' | 'right'
  /** The texts. */
  children: ReactNode
}

/** What the rows of both looks share: the picture, the foot, and the tap. */
export function RowFrame({
  entity,
  style,
  layout,
  showStock,
  showStatus,
  onPress = onActivityClick,
  pictureSide,
  children,
}: Props) {
  const look = useLook()
  const side = sides[pictureSide]
  const { width } = useWindow()
  const isNarrow = layout === ActivityListLayout.Double
  const open = () => onPress(entity)
  return (
    <Pressable accessible={false} role="link" style={[look.row, getRowFrame(style, width)]} onPress={open}>
      <View style={[look[side.top], isNarrow && look.stacked]}>
        <ActivityPicture
          activity={entity}
          showStatus={showStatus}
          style={[look[side.picture], isNarrow && look.whole]}
        />
        <View style={!isNarrow && look.rest}>{children}</View>
      </View>
      <RowFoot activity={entity} showStock={showStock} onJoin={open} />
    </Pressable>
  )
}

const sides = {
  left: { top: 'pictureFirst', picture: 'leftPicture' },
  right: { top: 'textsFirst', picture: 'rightPicture' },
} as const

const useLook = createLook({
  row: { padding: 24 },
  pictureFirst: { flexDirection: 'row', gap: 20 },
  textsFirst: { flexDirection: 'row-reverse', gap: 24 },
  stacked: { flexDirection: 'column' },
  leftPicture: { width: 240, height: 168, borderRadius: 12 },
  rightPicture: { width: 220, height: 164, borderRadius: 12 },
  whole: { width: '100%' },
  rest: { flex: 1 },
})
