import { LinearGradient } from 'expo-linear-gradient'
import { View } from 'react-native'

import { FrontThirdCouponItemCouponType } from '@/common/enums/coupon'
import { hexToRgba } from '@/common/pure/colors'
import { createLook } from '@/components/look'
import { useCardColor } from '@/features/coupons/card/cardStyles'
import { Cover } from '@/features/coupons/card/pictureParts'
import { Tags } from '@/features/coupons/card/Tags'
import { Title } from '@/features/coupons/card/textParts'
import type { UseCouponProps } from '@/features/coupons/card/UseCoupon'
import { Value } from '@/features/coupons/card/valueParts'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

/** For the types that have no value to show. */
const standIns: Partial<Record<string, { simple: string; classic: string }>> = {
  [FrontThirdCouponItemCouponType.Gift]: {
    simple: 'coupon/icon-coupon-cover-gift.png',
    classic: 'icon_coupon_gift.png',
  },
  [FrontThirdCouponItemCouponType.Lottery]: {
    simple: 'coupon/icon-coupon-cover-lottery.png',
    classic: 'icon_coupon_center_lottery.png',
  },
}

export function MiniPackageCoupon({ coupon, disabled, tagConfig }: UseCouponProps) {
  const look = useLook()
  const color = useCardColor(disabled)
  const isSimple = useStore(isSimplicityTheme)
  const standIn = standIns[coupon.couponRule?.couponType ?? '']?.[isSimple ? 'simple' : 'classic']
  const pictureUrl = coupon.pictureUrl || (standIn && getImageUrlByGlobal(standIn))
  const part = { coupon, disabled, scene: 'use' } as const
  return (
    <View style={[look.frame, { borderColor: isSimple ? '#000' : hexToRgba(color, 0.2) }]}>
      <LinearGradient
        colors={
          disabled || isSimple ? ['transparent', 'transparent'] : [hexToRgba(color, 0.1), hexToRgba(color, 0)]
        }
        style={look.square}
      >
        {pictureUrl ? <Cover pictureUrl={pictureUrl} scene="use" /> : <Value {...part} unit="symbol" />}
        <Tags {...part} tagConfig={tagConfig} />
      </LinearGradient>
      <View style={look.name}>
        <Title name={coupon.couponRule?.name} scene="use" />
      </View>
    </View>
  )
}

const useLook = createLook(
  {
    frame: { width: 196, borderWidth: 1, borderRadius: 16, overflow: 'hidden' },
    square: { height: 196, alignItems: 'center', justifyContent: 'center' },
    name: { minHeight: 104, paddingHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
  },
  { square: { borderBottomWidth: 1, borderColor: '#000' } },
)
