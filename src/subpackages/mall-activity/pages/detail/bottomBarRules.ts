import { RegistrationStatus } from '@/common/enums/mallActivity'
import { AppTemplateEvent } from '@/common/enums/message'
import { getJoinText } from '@/features/activities/activityTexts'
import { getWaitingNotice } from '@/features/activities/participation'
import type { MallActivityDetail } from '@/store/records/mallActivity'

export enum ActivityReminderKind {
  ActivityStarted = 'ACTIVITY_STARTED',
  RegistrationStarted = 'REGISTRATION_STARTED',
  RegistrationAbsented = 'REGISTRATION_ABSENTED',
}

export interface Reminder {
  kind: ActivityReminderKind
  event: AppTemplateEvent
  text: string
  /** The time left until then follows the text. */
  until?: string
}

/** Whether a visitor may take part shows only after the login, to which the button leads. */
export function getMainButton(
  { basicInfo, ticketPurchaseInfo: info }: MallActivityDetail,
  isLoggedIn: boolean,
): {
  label: string
  look: 'active' | 'disabled' | 'done'
} {
  const join = getJoinText(basicInfo?.type) || '报名'
  if (!info) return { label: `无需${join}，欢迎参加`, look: 'done' }
  if (info.participationStatus === RegistrationStatus.NotStarted)
    return { label: `${join}未开始`, look: 'disabled' }
  if (info.participationStatus !== RegistrationStatus.Started)
    return { label: `${join}已结束`, look: 'disabled' }
  if (!info.availableStock) return { label: '名额爆满', look: 'disabled' }
  if (isLoggedIn && !info.memberPurchasable) return { label: '暂不符合参与条件', look: 'disabled' }
  return { label: `立即${join}`, look: 'active' }
}

/** Whoever has to wait can be told when a sale begins, or when a place is given up. */
export function getReminder(activity: MallActivityDetail): Reminder | undefined {
  const waiting = getWaitingNotice(activity)
  if (!waiting) return undefined
  return waiting.until
    ? {
        ...waiting,
        kind: ActivityReminderKind.RegistrationStarted,
        event: AppTemplateEvent.MallActivityRegistrationStartedMSG,
      }
    : {
        ...waiting,
        kind: ActivityReminderKind.RegistrationAbsented,
        event: AppTemplateEvent.MallActivityRegistrationAbsentedMSG,
      }
}
