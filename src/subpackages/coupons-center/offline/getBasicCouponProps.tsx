import { Text, View } from 'react-native'

import { FrontThirdCouponItemCouponType } from '@/common/enums/coupon'
import { createLook } from '@/components/look'
import type { CouponCardButton } from '@/features/coupons/card/CardFooter'
import type { TagConfig } from '@/features/coupons/card/couponCardData'
import type { UseCouponProps } from '@/features/coupons/card/UseCoupon'
import { configuredPage } from '@/links/webPage'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { ThirdCouponItem } from '@/services/coupons/thirdCoupon'

import { pastCouponButton } from '../pastCouponButton'
import { trackCouponClick } from '../trackCouponClick'
import { drawLinesOf, getCouponLabel, hidesRule, isUsable, offlineCardData } from './offlineCardData'

/** What the cards know of the list that they stand in. */
interface Surroundings {
  isHistoryPage: boolean
  isSimple: boolean
  tabName?: string
  tagConfig: TagConfig
}

export const getBasicCouponProps = (entry: ThirdCouponItem, list: Surroundings): UseCouponProps => ({
  coupon: offlineCardData(entry.coupon, list.isSimple),
  disabled: !isUsable(entry.coupon),
  renderExtra: () => <DrawLines lines={drawLinesOf(entry)} />,
  buttons: getCouponButtons(entry, list),
  tagConfig: list.tagConfig,
  labelConfig: list.isSimple ? { label: getCouponLabel(entry) } : undefined,
  ruleConfig: { hide: hidesRule(entry.coupon) },
})

function getCouponButtons(
  entry: ThirdCouponItem,
  { isHistoryPage, tabName }: Surroundings,
): CouponCardButton[] {
  const { coupon, targetActivity, subsite } = entry
  if (isHistoryPage) return [pastCouponButton(tabName ?? '')]
  if (coupon.couponType !== FrontThirdCouponItemCouponType.Lottery) return []

  function openLottery() {
    const url = pageUrl('/subpackages/slot-machine/pages/lottery-coupon-detail/index', {
      couponId: coupon.id,
      lotteryActivityId: targetActivity?.id,
      lotteryActivityStartTime: targetActivity?.startTime,
      lotteryActivityEndTime: targetActivity?.endTime,
      couponNo: coupon.couponCode,
      subsiteName: subsite?.name,
    })
    appRouter.navigateTo(configuredPage(url))
    trackCouponClick(tabName, '立即使用', coupon.couponType)
  }
  return [{ text: '立即使用', type: 'primary', disabled: !isUsable(coupon), onPress: openLottery }]
}

function DrawLines({ lines }: { lines: string[] }) {
  const look = useLook()
  if (!lines.length) return null
  return (
    <View style={look.lines}>
      {lines.map((line) => (
        <Text key={line} style={look.line}>
          {line}
        </Text>
      ))}
    </View>
  )
}

const useLook = createLook(
  { lines: { marginTop: 8 }, line: { fontSize: 22, lineHeight: 32, color: '#666' } },
  { lines: { marginTop: 0 } },
)
