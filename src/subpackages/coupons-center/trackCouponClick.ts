import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'

export const trackCouponClick = (tabName = '全部', type?: string, name?: string) =>
  Sensors.track(SensorsEvent.CouponUsercenterClick, {
    coupon_func_lable: tabName,
    coupon_func_type: type,
    coupon_name: name,
  })
