import { CouponReceiveStatus as Status, CouponType } from '@/common/enums/coupon'
import { AppTemplateEvent } from '@/common/enums/message'
import { useAction } from '@/components/hooks/useAction'
import { useThrottled } from '@/components/hooks/useThrottled'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { couponDetailsUrl } from '@/features/coupons/couponDetailsUrl'
import { appRouter } from '@/platform/navigation/appRouter'
import type { Id } from '@/services/client'
import type { ShelfCoupon } from '@/services/coupons/coupon'
import { transformButtonStatus, transformButtonText } from '@/services/coupons/couponDisplay'
import { tryAppSubscribeByType } from '@/session/messages/noticeSubscription'

import { onToUseCoupon } from '../onToUseCoupon'
import type { CouponSettings } from '../settings'

export interface CouponActions {
  /** The activity that the coupons belong to. */
  activityId?: Id
  receive: (coupon: ShelfCoupon) => Promise<unknown>
  /** Reads anew how the member stands to a rule. */
  refresh: (ruleId: Id) => Promise<void>
}

export interface CardProps {
  coupon: ShelfCoupon
  settings: CouponSettings
  actions: CouponActions
}

export const isClaimState = (state: Status) => state === Status.Normal || state === Status.ReceivedAgain
export const isHeldState = (state: Status) => state === Status.Received || state === Status.PackageReceived

function getButtonState({ couponRule, memberReceive, linkRule }: ShelfCoupon) {
  if (!memberReceive) return Status.Normal
  const isPlainPackage = couponRule.couponType === CouponType.Package && !linkRule
  return transformButtonStatus({ ...memberReceive, coupons: memberReceive.coupons ?? [] }, isPlainPackage)
}

const stillOfUse = [Status.Reminder, Status.Subscribed, Status.Received]

const isUnavailable = ({ memberReceive }: ShelfCoupon) =>
  !memberReceive || !(memberReceive.bindable || stillOfUse.includes(memberReceive.couponReceiveStatus))

/** A claim that cannot succeed is sent all the same: the refusal tells the member why. */
async function onCouponBtnClick(coupon: ShelfCoupon, state: Status, { receive, refresh }: CouponActions) {
  const { id } = coupon.couponRule
  if (isClaimState(state)) return receive(coupon)
  if (isHeldState(state)) return onToUseCoupon(coupon)
  const isReminded =
    state === Status.Reminder &&
    (await tryAppSubscribeByType(AppTemplateEvent.CouponReceiveRemind, { objValue: id }))
  return isReminded ? refresh(id) : undefined
}

/** What every card shows of the member's standing, and what its taps do. */
export function useCouponCard({ coupon, actions }: CardProps) {
  const state = getButtonState(coupon)
  const button = useAction(() => onCouponBtnClick(coupon, state, actions), '服务器开小差了')
  const onButtonPress = useThrottled(() => button.run())
  const onClickCouponDetail = useThrottled(() => {
    const query = { couponRuleId: coupon.couponRule.id, couponActivityId: actions.activityId }
    appRouter.navigateTo({ url: couponDetailsUrl(query) })
  })
  const touchArea = useTouchArea()
  const caption = transformButtonText(state)
  return {
    state,
    caption,
    disabled: isUnavailable(coupon),
    /** The card holds buttons, which screen readers must reach. */
    bodyProps: {
      accessible: false,
      role: 'link',
      'aria-label': coupon.couponRule.name ?? undefined,
      onPress: onClickCouponDetail,
    },
    buttonProps: { role: 'button', 'aria-busy': button.running, ...touchArea, onPress: onButtonPress },
  } as const
}

export type CouponCard = ReturnType<typeof useCouponCard>
