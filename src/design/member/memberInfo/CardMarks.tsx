import type { ReactNode } from 'react'
import { Text, View, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import type { Card, Corner } from './settings'

/** What the operator puts into a corner of the card. Taps go through it to the card. */
export function CardCorner({ corner, children }: { corner: Corner; children: ReactNode }) {
  const look = useLook()
  return <View style={[look.mark, look[corner] as ViewStyle]}>{children}</View>
}

/** The tag of the benefits, and how long the card is good. */
export function CardMarks({ benefit, benefitPosition = 'rightBottom', expiredTime, style }: Card) {
  const look = useLook()
  const expiry = useStore((state) => state.memberCard.entity?.expiredTime)
  const color = style?.color
  return (
    <>
      {benefit && (
        <CardCorner corner={benefitPosition}>
          <Text style={[look.text, { color }]}>会员权益</Text>
          <Image source={getImageUrlByGlobal('icon-right.png')} tintColor={color} style={look.icon} />
        </CardCorner>
      )}
      {expiredTime?.enabled && !!expiry && (
        <CardCorner corner={expiredTime.position ?? 'leftTop'}>
          <Text numberOfLines={1} style={[look.text, { color }]}>
            {[expiredTime.text?.prefix, expiry, expiredTime.text?.suffix].join('')}
          </Text>
        </CardCorner>
      )}
    </>
  )
}

const useLook = createLook({
  mark: { position: 'absolute', flexDirection: 'row', alignItems: 'center', pointerEvents: 'none' },
  leftTop: { left: 32, top: 24 },
  leftBottom: { left: 32, bottom: 24 },
  rightTop: { right: 32, top: 24 },
  rightBottom: { right: 32, bottom: 24 },
  text: { fontSize: 24, lineHeight: 34 },
  icon: { width: 24, height: 24 },
})
