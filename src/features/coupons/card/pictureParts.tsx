import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

import { useCardColor, useCardLook } from './cardStyles'
import type { CouponScene, PartProps } from './couponCardData'

interface ThumbnailProps extends PartProps {
  thumbnailStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The left panel of a card. */
export function Thumbnail({ coupon, scene, disabled, thumbnailStyle, children }: ThumbnailProps) {
  const look = useCardLook(scene)
  const color = useCardColor()
  const isClear = useStore(isSimplicityTheme) || disabled || !!coupon.pictureUrl
  return (
    <LinearGradient
      colors={isClear ? ['transparent', 'transparent'] : [hexToRgba(color, 0.1), hexToRgba(color, 0)]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      // A height that is asked for may be less than the usual least.
      style={[look.thumbnail, !!thumbnailStyle && [{ minHeight: 0 }, thumbnailStyle]]}
    >
      {children}
    </LinearGradient>
  )
}

/** Fills the box that it stands in. */
export function Cover({ pictureUrl, scene }: { pictureUrl?: string | null; scene: CouponScene }) {
  const look = useCardLook(scene)
  return pictureUrl ? <ImagePlus src={pictureUrl} style={look.cover} /> : null
}

/** The stamp on a card: "received", or any other text for one that has run out. */
export function Watermark({ watermark, scene }: { watermark?: string | null; scene: CouponScene }) {
  const look = useCardLook(scene)
  if (!watermark) return null
  const [picture, text] =
    watermark === 'received' ? ['received_bg.png', '已领取'] : ['bg_out_date_label.png', '已过期']
  return <ImagePlus src={getImageUrlByGlobal(picture)} alt={text} mode="aspectFit" style={look.watermark} />
}

interface ArrowProps {
  expand: boolean
  onChange: (expand: boolean) => void
  scene: CouponScene
}

export function ExpandArrow({ expand, onChange, scene }: ArrowProps) {
  const look = useCardLook(scene)
  const picture = useStore(isSimplicityTheme) ? 'icon-triangle-down.png' : 'coupon/icon-arrow-down.png'
  return (
    <Pressable
      role="button"
      aria-label={expand ? '收起使用说明' : '展开使用说明'}
      aria-expanded={expand}
      hitSlop={16}
      style={({ pressed }) => [
        look.expandArrow,
        expand && look.expandedExpandArrow,
        pressed && { opacity: 0.7 },
      ]}
      onPress={() => onChange(!expand)}
    >
      <ImagePlus src={getImageUrlByGlobal(picture)} mode="aspectFit" style={look.expandArrow} />
    </Pressable>
  )
}
