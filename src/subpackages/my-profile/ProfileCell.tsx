import type { ReactNode } from 'react'
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  title: string
  /** The picture that stands before the title in the simplicity look. */
  icon?: string
  /** A line under the row. */
  showLine?: boolean
  showArrow?: boolean
  style?: StyleProp<ViewStyle>
  /** What stands at the end: a text, or something drawn. */
  renderRight?: ReactNode
  onClick?: () => void
}

/** A row of the account's settings. */
export function ProfileCell({
  title,
  icon = 'icon_edit_adress',
  showLine = true,
  showArrow = true,
  style,
  renderRight,
  onClick,
}: Props) {
  const look = useLook()
  const { isSimple } = useThemeTones()
  return (
    <Pressable
      role={onClick && 'button'}
      disabled={!onClick}
      style={({ pressed }) => [look.cell, style, pressed && look.pressed]}
      onPress={onClick}
    >
      {isSimple && <Image source={getImageUrlByGlobal(`my-profile/${icon}.png`)} style={look.icon} />}
      <View style={[look.row, showLine && look.line]}>
        <Text style={look.title}>{title}</Text>
        <View style={look.right}>
          {typeof renderRight === 'string' ? (
            <Text numberOfLines={2} style={look.value}>
              {renderRight}
            </Text>
          ) : (
            renderRight
          )}
        </View>
        {showArrow && (
          <Image
            source={getImageUrlByGlobal('icon-arrow-right.png')}
            contentFit="contain"
            style={look.arrow}
          />
        )}
      </View>
    </Pressable>
  )
}

const useLook = createLook(
  {
    cell: { flexDirection: 'row', alignItems: 'center', paddingLeft: 32, backgroundColor: '#fff' },
    pressed: { opacity: 0.6 },
    icon: { width: 40, height: 40, marginRight: 24 },
    row: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 104, paddingRight: 32 },
    line: { borderBottomWidth: 1, borderColor: '#ececec' },
    title: { fontSize: 30, lineHeight: 44, color: '#111' },
    right: { flex: 1, alignItems: 'flex-end', paddingTop: 20, paddingBottom: 20, paddingLeft: 32 },
    value: { fontSize: 28, lineHeight: 40, textAlign: 'right', color: '#888' },
    arrow: { width: 28, height: 28, marginLeft: 12 },
  },
  { cell: { backgroundColor: 'transparent' } },
)
