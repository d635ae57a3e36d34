import { CouponReceiveStatus as Status, CouponType } from '@/common/enums/coupon'
import { AppTemplateEvent } from '@/common/enums/message'
import { useAction } from '@/components/hooks/useAction'
import { useThrottled } from '@/components/hooks/useThrottled'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { couponDetailsUrl } from '@/features/coupons/couponDetailsUrl'
import { appRouter } from '@/platform/navigation/appRouter'
import { showToast } from '@/platform/overlays/toast'
import type { CouponSelectionActivity, ShelfCoupon } from '@/services/coupons/coupon'
import { getOpening, transformButtonStatus, transformButtonText } from '@/services/coupons/couponDisplay'
import { tryAppSubscribeByType } from '@/session/messages/noticeSubscription'

import { onToUseCoupon } from '../onToUseCoupon'
import type { CouponSettings } from '../settings'

export interface CouponActions {
  /** The activity that the coupons belong to. */
  activity?: CouponSelectionActivity
  receive: (coupon: ShelfCoupon) => Promise<unknown>
  /** Reads anew how the member stands to the coupons. */
  refresh: () => Promise<void>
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
async function onCouponBtnClick(coupon: ShelfCoupon, state: Status, actions: CouponActions) {
  const opening = getOpening(coupon, actions.activity)
  if (isClaimState(state) || (opening && opening <= Date.now())) return actions.receive(coupon)
  if (isHeldState(state)) return onToUseCoupon(coupon)
  if (state === Status.Subscribed) return showToast({ title: '还未到领取时间，请稍后再来' })
  if (state !== Status.Reminder) return undefined
  await tryAppSubscribeByType(AppTemplateEvent.CouponReceiveRemind, { objValue: coupon.couponRule.id })
  return actions.refresh()
}

/** What every card shows of the member's standing, and what its taps do. */
export function useCouponCard({ coupon, actions }: CardProps) {
  const state = getButtonState(coupon)
  const button = useAction(() => onCouponBtnClick(coupon, state, actions), '服务器开小差了', {
    sparesPage: true,
  })
  const onButtonPress = useThrottled(() => button.run())
  const onClickCouponDetail = useThrottled(() => {
    const query = { couponRuleId: coupon.couponRule.id, couponActivityId: actions.activity?.id }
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
      onPress: onClickCouponDetail,
    },
    buttonProps: { role: 'button', 'aria-busy': button.running, ...touchArea, onPress: onButtonPress },
  } as const
}

export type CouponCard = ReturnType<typeof useCouponCard>
