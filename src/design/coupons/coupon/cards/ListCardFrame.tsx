import { type ReactNode, useState } from 'react'
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import { type Art, getBackgroundImage, getFoldingTexts } from './cardTexts'
import { CouponReceiveCountdown } from './CouponReceiveCountdown'
import type { CardProps, CouponCard } from './useCouponCard'

interface Props extends CardProps {
  card: CouponCard
  art: Art
  color: string
  ticketStyle: StyleProp<ViewStyle>
  children: ReactNode
}

/** A ticket of the list, between its count-down and its folding strip. */
export function ListCardFrame({ coupon, settings, card, art, color, ticketStyle, children }: Props) {
  const look = useLook()
  const { limitShow, controller = [], style } = settings
  const { receiveStartTime, receiveEndTime } = coupon.receiveRule ?? {}
  const isTimed = !!limitShow?.enabled && !!receiveStartTime && !!receiveEndTime
  const folds = controller.length > 0
  const isBanner = art === 'banner'
  return (
    <Pressable {...card.bodyProps}>
      {isTimed && (
        <CouponReceiveCountdown
          label={limitShow.label}
          color={color}
          startTime={receiveStartTime}
          endTime={receiveEndTime}
          hideLine={isBanner}
        />
      )}
      <View>
        {isTimed && <View style={[look.cover, look.top]} />}
        {folds && <View style={[look.cover, look.bottom]} />}
        <View style={[look.ticket, ticketStyle]}>
          <BackgroundImage
            src={getImageUrlByGlobal(getBackgroundImage(art, style?.paddingLeft))}
            resizeMode={isBanner ? 'stretch' : 'cover'}
          />
          {children}
        </View>
      </View>
      {folds && <FoldingStrip {...getFoldingTexts(coupon, controller)} />}
    </Pressable>
  )
}

function FoldingStrip({ title, hasArrow, content }: ReturnType<typeof getFoldingTexts>) {
  const look = useLook()
  const [isFolded, setFolded] = useState(true)
  return (
    <View style={look.strip}>
      <View style={look.titleRow}>
        <Text style={look.text}>{title}</Text>
        {hasArrow && (
          <Pressable
            role="button"
            aria-label="使用说明"
            aria-expanded={!isFolded}
            style={look.fold}
            onPress={() => setFolded(!isFolded)}
          >
            <ImagePlus
              src={getImageUrlByGlobal('icon_arrow_down_new.png')}
              mode="aspectFit"
              style={[look.arrow, !isFolded && look.turned]}
            />
          </Pressable>
        )}
      </View>
      {!isFolded && !!content && <Text style={[look.text, look.content]}>{content}</Text>}
    </View>
  )
}

const useLook = createLook({
  ticket: { flexDirection: 'row', overflow: 'hidden', borderRadius: 12 },
  // Fills the ticket's round corners where a strip joins it.
  cover: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 16,
    borderLeftWidth: 16,
    borderRightWidth: 16,
    borderColor: '#fff',
  },
  top: { top: 0 },
  bottom: { bottom: 0 },
  strip: {
    borderTopWidth: 1,
    borderColor: '#f2f2f2',
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: '#fff',
  },
  titleRow: {
    minHeight: 64,
    paddingLeft: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  text: { fontSize: 22, lineHeight: 34, color: '#999' },
  content: { paddingHorizontal: 24, paddingBottom: 20 },
  fold: { paddingVertical: 20, paddingLeft: 64, paddingRight: 24 },
  arrow: { width: 24, height: 24 },
  turned: { transform: [{ rotate: '180deg' }] },
})
