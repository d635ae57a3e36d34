import { Text, View } from 'react-native'

import { ConsumeCondition, CouponValueType } from '@/common/enums/coupon'
import { useThrottled } from '@/components/hooks/useThrottled'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { followOwnLink } from '@/features/coupons/actions/goUseReceivedCoupon'
import { EventCoupon } from '@/features/coupons/EventCoupon'
import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { getImageUrlByGlobal } from '@/store/theme'

import type { PackageDetail } from './receiveCoupon'

const transformCouponToCouponTicket = ({
  couponRule,
  couponValue,
  consumeRule,
  quantity,
}: PackageDetail['items'][number]) => ({
  couponType: couponRule.couponType,
  couponValue: couponValue?.value,
  couponValueType: couponValue?.type ?? CouponValueType.No,
  startTime: couponRule.startTime ?? undefined,
  endTime: couponRule.endTime ?? undefined,
  title: couponRule.name,
  quantity,
  consumeRuleCondition: consumeRule?.condition ?? ConsumeCondition.NoCondition,
  conditionLowerValue: consumeRule?.conditionLowerValue,
})

/** What a package of coupons has just given. */
export function PackageDetailPopup({
  coupon,
  items,
  isOpen,
  onClose,
}: PackageDetail & { isOpen: boolean; onClose: () => void }) {
  const look = useLook()
  const onNavigateToCoupons = useThrottled(() => {
    if (!followOwnLink(coupon)) void navigateToNamed(OperatorType.Navigate, { target: 'service.coupon' })
    onClose()
  }, 2000)

  return (
    <OverlayPopup overlayStyle="model" isOpened={isOpen} onClose={onClose} onOverlayClick={onClose}>
      <View style={look.column}>
        <View style={look.panel}>
          <BackgroundImage src={getImageUrlByGlobal('coupon_package_detail_coupon_bg.png')} />
          <Text role="heading" numberOfLines={1} style={look.title}>
            获得{items.length}张优惠券
          </Text>
          <ScrollArea style={look.window} contentContainerStyle={look.tickets}>
            {drawRows(items, (item, index) => (
              <EventCoupon key={index} {...transformCouponToCouponTicket(item)} />
            ))}
          </ScrollArea>
          <View style={look.bottom}>
            <BackgroundImage src={getImageUrlByGlobal('package_detail_coupon_bottom_bg.png')} />
            <ImagePlus
              alt="立即查看"
              src={getImageUrlByGlobal('package_detail_coupon_bottom_btn.png')}
              style={look.button}
              onClick={onNavigateToCoupons}
            />
          </View>
        </View>
        <ImagePlus
          alt="关闭"
          src={getImageUrlByGlobal('btn_close.png')}
          style={look.close}
          onClick={onClose}
        />
      </View>
    </OverlayPopup>
  )
}

const useLook = createLook({
  column: { alignItems: 'center', rowGap: 48 },
  panel: { width: 590, height: 848, paddingTop: 168, overflow: 'hidden', borderRadius: 24 },
  title: { fontSize: 32, lineHeight: 44, color: '#fff', textAlign: 'center' },
  window: { position: 'absolute', left: 56, top: 276, width: 478, height: 452 },
  // The last ticket can be scrolled clear of the bottom piece, which covers the window's lower end.
  tickets: { rowGap: 16, paddingBottom: 64 },
  bottom: { position: 'absolute', bottom: 0, width: 590, height: 240, paddingTop: 62, alignItems: 'center' },
  button: { width: 310, height: 104 },
  close: { width: 72, height: 72 },
})
