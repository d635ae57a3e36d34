/*
 * Draws the band that carries a promotion's price on the left and its countdown on the right. The
 * price and the countdown are ready-made nodes from the caller; the type selects the background
 * picture and the label beneath the price. In the simplicity look the background is left out, and
 * the label gets a ground in the primary tone instead.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { Price } from '@/components/texts/Price'
import { GoodsPromotionType } from '@/features/goods/goodsPromotion'
import type { Amount } from '@/store/records/goods'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  type?: GoodsPromotionType
  price: ReactNode
  /** What the goods will cost once their flash sale has begun. */
  comingPrice?: Amount | null
  /**
   * Ends up at the right edge because the left column takes all remaining width.
   */
  countDown?: ReactNode
}

/**
 * A reservation has one picture for both looks, a flash sale one for each. Other types return
 * undefined, which drops the whole tag, the coming price included.
 */
function labelOf(type: GoodsPromotionType | undefined, isSimple: boolean) {
  if (type === GoodsPromotionType.Reserve) return { name: '预约抢购', picture: 'reserve-text.png' }
  if (type !== GoodsPromotionType.Timelimit) return undefined
  return { name: '限时秒杀', picture: isSimple ? 'flash-sale-label-txt.png' : 'flash-sale-label.png' }
}

/** The price of a flash sale or a reservation, and the time that is left. */
export function PromotionBanner({ type, price, comingPrice, countDown }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  // Each type but Timelimit, undefined too, falls to the reservation picture. It is the first
  // child and absolutely filled, so it lies behind the content and has no say in the height.
  const ground =
    type === GoodsPromotionType.Timelimit ? 'flash-sale-detail-banner.png' : 'reserve-banner-new.png'
  const label = labelOf(type, isSimple)
  // The loose comparison catches null and undefined but lets a price of 0 count as coming. The
  // flag only colours the tag's ground.
  const isComing = comingPrice != null
  return (
    <View style={look.banner}>
      {!isSimple && (
        <Image source={getImageUrlByGlobal(ground)} accessibilityLabel="" style={StyleSheet.absoluteFill} />
      )}
      <View style={look.left}>
        {price}
        {label && (
          <View style={[look.tag, (isComing || isSimple) && { backgroundColor: primary }]}>
            <Image
              source={getImageUrlByGlobal(label.picture)}
              accessibilityLabel={label.name}
              contentFit="contain"
              style={look.label}
            />
            <Price sign="¥" amount={comingPrice} style={look.coming} />
          </View>
        )}
      </View>
      {countDown}
    </View>
  )
}

const useLook = createLook(
  {
    banner: {
      minHeight: 136,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 16,
      paddingVertical: 12,
      paddingHorizontal: 32,
    },
    left: { flex: 1, alignItems: 'flex-start', gap: 2 },
    tag: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden', borderRadius: 8 },
    label: { width: 120, height: 36 },
    coming: { paddingHorizontal: 12, fontSize: 24, fontWeight: 600, color: '#fff' },
  },
  { tag: { borderRadius: 18, borderTopLeftRadius: 0 } },
)
