import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { describeSubsite } from '@/store/selectors'

import type { PaidOrder } from './paidOrder'

/** Only activities and the points shop want to know which button was tapped. */
export function trackButton(paid: PaidOrder, text: string) {
  if (paid.isMallActivity)
    Sensors.track(SensorsEvent.ActivitiesAppliedResult, {
      activities_order_no: paid.orderNumber,
      activities_name: paid.activityName,
      activities_applied_num: paid.quantity,
      activities_applied_amount: paid.orderAmount,
      activities_func_type: text,
    })
  else if (paid.isPointsShop)
    Sensors.track(SensorsEvent.PointsOrderClick, {
      user_orgname: describeSubsite().name,
      points_order_type: text,
      points_order_orderno: paid.orderNumber,
    })
}
