import { View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { ClaimCoupon } from '@/features/coupons/card/ClaimCoupon'
import { getCouponProps, getCouponUrl, getGameUrl } from '@/features/payment/rewards'
import { appRouter, routeTo } from '@/platform/navigation/appRouter'
import type { PayAwardItem } from '@/services/payment/payAward'
import { getImageUrlByGlobal } from '@/store/theme'

import { SectionTitle } from './SectionTitle'

function Reward({ item }: { item: PayAwardItem }) {
  const look = useLook()
  const { pictureUrl, couponRule } = item
  if (pictureUrl) {
    const url = getGameUrl(item)
    const onClick = url ? () => appRouter.redirectTo({ url }) : undefined
    return (
      <ImagePlus
        src={pictureUrl}
        alt={url ? '去抽奖' : '支付奖励'}
        mode="widthFix"
        style={look.picture}
        onClick={onClick}
      />
    )
  }
  if (!couponRule) return null
  const onPress = () => routeTo({ url: getCouponUrl(couponRule) })
  return (
    <ClaimCoupon coupon={getCouponProps(item)} buttons={[{ text: '去使用', type: 'primary', onPress }]} />
  )
}

/** What the payment has earned. */
export function PayWithGifts({ items }: { items: PayAwardItem[] }) {
  const look = useLook()
  if (!items.length) return null
  return (
    <>
      <SectionTitle icon={getImageUrlByGlobal('pay_result_page_gift.png')}>支付有礼，享惊喜</SectionTitle>
      <View style={look.rewards}>
        {drawRows(items, (item) => (
          <Reward key={item.id} item={item} />
        ))}
      </View>
    </>
  )
}

const useLook = createLook({
  rewards: { gap: 20, paddingHorizontal: 24, paddingBottom: 24 },
  picture: { width: 702, borderRadius: 16 },
})
