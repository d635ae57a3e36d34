import { Pressable, Text } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { CustomerServiceWrapper } from '@/features/mall/CustomerServiceWrapper'
import type { LinkOperator } from '@/links/dispatcher'
import { scaled, useWindow } from '@/platform/window'

import { NavigatorMode } from './pageHeight'

export interface Entry {
  name?: string
  picture?: string
  /** "popup" shows a picture in place of following the link. */
  type?: 'navigator' | 'popup'
  operator?: LinkOperator
  popupPicture?: string
}

interface Props {
  entry: Entry
  mode?: NavigatorMode
  color?: string
  onPress: (entry: Entry) => void
}

/** On wide phones the entries keep the size that thumbs are used to; on narrow ones a row must still fit. */
function useThumbSize() {
  const { width } = useWindow()
  return (points: number) => Math.min(points, scaled(points * 2, width))
}

export function NavigatorEntry({ entry, mode, color, onPress }: Props) {
  const look = useLook()
  const size = useThumbSize()
  const { name, picture, type, operator } = entry
  const icon = { width: size(48), height: size(48) }
  const text = {
    color,
    fontSize: size(12),
    minHeight: size(18),
    marginTop: mode === NavigatorMode.TextNavigate ? 0 : size(6),
  }
  return (
    <CustomerServiceWrapper type={operator?.type}>
      <Pressable
        role={type === 'popup' ? 'button' : 'link'}
        aria-label={name || '查看详情'}
        style={look.entry}
        onPress={() => onPress(entry)}
      >
        {mode === NavigatorMode.ImageNavigate && (
          <ImagePlus src={picture ? String(picture) : undefined} mode="aspectFit" style={icon} />
        )}
        <Text
          numberOfLines={1}
          // With large fonts, a name must still fit its column. A very long one would shrink until nobody can read it.
          adjustsFontSizeToFit={(name?.length ?? 0) <= 8}
          style={[look.name, text]}
        >
          {name}
        </Text>
      </Pressable>
    </CustomerServiceWrapper>
  )
}

const useLook = createLook({
  entry: { alignItems: 'center', paddingTop: 24, paddingBottom: 24 },
  name: { width: '94%', fontWeight: 400, lineHeight: 36, textAlign: 'center' },
})
