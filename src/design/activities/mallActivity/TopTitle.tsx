import { Pressable, Text, type TextStyle, View } from 'react-native'

import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { type DesignedLink, followLink } from '@/design/shared/Linked'
import { scaled, useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

export enum TitleMoreType {
  NoMore,
  MoreLink,
  MoreLinkWithArrow,
  MoreArrow,
}

interface MoreSettings {
  enable?: boolean
  type?: TitleMoreType
  text?: string
  style?: { color?: string }
  operator?: DesignedLink | null
}

export interface TitleSettings {
  enable?: boolean
  text?: string
  /** The size is design pixels. */
  style?: TextStyle
  divider?: { enable?: boolean; style?: { borderColor?: string } }
  more?: MoreSettings
}

export function TopTitle({ text, style, divider, more }: TitleSettings) {
  const look = useLook()
  const { width } = useWindow()
  const fontSize = scaled(style?.fontSize ?? 0, width)
  return (
    <View
      style={[look.header, divider?.enable && [look.divided, { borderColor: divider.style?.borderColor }]]}
    >
      {/* Android refuses a text of size 0. */}
      {fontSize > 0 && (
        <Text role="heading" style={[look.title, style, { fontSize }]}>
          {text?.trim()}
        </Text>
      )}
      {more?.enable && <More {...more} />}
    </View>
  )
}

/** Those with a colour have words. */
const moreKinds: Partial<Record<TitleMoreType, { color?: string; hasArrow?: boolean }>> = {
  [TitleMoreType.MoreLink]: { color: '#1890ff' },
  [TitleMoreType.MoreLinkWithArrow]: { color: '#A8AAAF', hasArrow: true },
  [TitleMoreType.MoreArrow]: { hasArrow: true },
}

function More({ type = TitleMoreType.NoMore, text, style, operator }: MoreSettings) {
  const look = useLook()
  const touchArea = useTouchArea()
  const kind = moreKinds[type]
  if (!kind) return null
  const label = text || '查看更多'
  return (
    <Pressable
      role="link"
      aria-label={label}
      {...touchArea}
      style={look.more}
      onPress={() => followLink(operator)}
    >
      {!!kind.color && <Text style={[look.moreText, { color: style?.color || kind.color }]}>{label}</Text>}
      {kind.hasArrow && <ImagePlus src={getImageUrlByGlobal('arrow-right%402x.png')} style={look.arrow} />}
    </Pressable>
  )
}

const useLook = createLook({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 32,
    paddingVertical: 20,
    columnGap: 16,
  },
  divided: { borderBottomWidth: 1 },
  title: { flex: 1 },
  more: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto', columnGap: 4 },
  moreText: { fontSize: 24 },
  arrow: { width: 24, height: 24 },
})
