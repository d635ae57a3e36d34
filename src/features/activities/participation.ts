import { MallActivityType, RegistrationStatus } from '@/common/enums/mallActivity'
import type { MallActivityDetail } from '@/store/records/mallActivity'

import { getJoinText } from './activityTexts'

/** A line about the registration. */
export interface Notice {
  text: string
  /** The time left until then follows the text; when it is up, the whole line goes. */
  until?: string
  isMuted?: boolean
}

export interface JoinAction {
  label: string
  isActive: boolean
}

/** What a member does to take part in an activity of any kind. */
export const getAnyJoinText = (type?: MallActivityType | null) => getJoinText(type) || '报名'

/** "无需报名", for an activity to which everybody may just come. */
export function getNoRegistrationText({ basicInfo, ticketPurchaseInfo }: MallActivityDetail) {
  const isOpenToAll =
    ticketPurchaseInfo?.participationStatus === RegistrationStatus.Null ||
    basicInfo?.type === MallActivityType.Notification
  return isOpenToAll ? `无需${getAnyJoinText(basicInfo?.type)}` : undefined
}

/** Why a member has to wait: for the sale to begin, or for somebody to give up a place. */
export function getWaitingNotice({ basicInfo, ticketPurchaseInfo }: MallActivityDetail): Notice | undefined {
  const {
    participationStatus,
    availableStock,
    earliestUnstartedRoundSalesTime: until,
  } = ticketPurchaseInfo ?? {}
  const join = getAnyJoinText(basicInfo?.type)
  if (participationStatus === RegistrationStatus.NotStarted)
    return until ? { text: `距${join}开始还有`, until } : undefined
  if (participationStatus !== RegistrationStatus.Started || (availableStock ?? 0) > 0) return undefined
  if (until) return { text: `距下一场${join}开始还有`, until }
  return { text: `活动名额爆满，${join}结束前有腾退名额仍可${join}`, isMuted: true }
}

export function getStatusLine(
  activity: MallActivityDetail,
  { isNarrow = false, showStock = false },
): Notice | undefined {
  const { participationStatus, availableStock } = activity.ticketPurchaseInfo ?? {}
  const join = getAnyJoinText(activity.basicInfo?.type)
  const waiting = getWaitingNotice(activity)
  switch (participationStatus) {
    case RegistrationStatus.NotStarted:
      return isNarrow ? { text: `${join}未开始` } : waiting
    case RegistrationStatus.Started:
      if (isNarrow) return { text: `${join}中`, isMuted: waiting?.isMuted }
      return waiting ?? (showStock ? { text: `剩余数量：${availableStock ?? 0}` } : undefined)
    case RegistrationStatus.Complete:
      return { text: `${join}已结束`, isMuted: true }
    default:
      return undefined
  }
}

/** There is none while a member has to wait. */
export function getJoinAction({ basicInfo, ticketPurchaseInfo }: MallActivityDetail): JoinAction | undefined {
  const { participationStatus, availableStock, memberPurchasable } = ticketPurchaseInfo ?? {}
  const join = getAnyJoinText(basicInfo?.type)
  if (participationStatus === RegistrationStatus.Complete) return { label: `${join}结束`, isActive: false }
  if (participationStatus !== RegistrationStatus.Started || (availableStock ?? 0) <= 0) return undefined
  return { label: `立即${join}`, isActive: !!memberPurchasable }
}
