import {
  MallActivityTicketPurchaseTimeLimitTimeType as Limit,
  MallActivityTicketPurchaseTimeLimitTimeUnit as Unit,
  MallActivityTicketType,
  RegistrationStatus,
} from '@/common/enums/mallActivity'
import { formatDailyHours, getJoinText } from '@/features/activities/activityTexts'
import type {
  MallActivityDetail,
  TicketPurchaseCondition,
  TicketPurchaseInfo,
} from '@/store/records/mallActivity'

export function getRegistrationStatus(
  { participationStatus, availableStock }: TicketPurchaseInfo,
  showStock: boolean,
) {
  if (participationStatus === RegistrationStatus.NotStarted) return { text: '报名未开始', color: '#999' }
  if (participationStatus === RegistrationStatus.Complete) return { text: '报名已结束', color: '#999' }
  if (participationStatus !== RegistrationStatus.Started) return undefined
  if (!availableStock) return { text: '名额爆满', color: '#999' }
  return showStock ? { text: `剩余数量：${availableStock}`, color: '#000' } : undefined
}

const dotted = (text?: string | null) => text?.replaceAll('-', '.') ?? ''

const unitWords = { [Unit.Day]: '天', [Unit.Hour]: '小时' }
const limitWords = {
  [Limit.BeforeBegin]: '开始前',
  [Limit.AfterBegin]: '开始后',
  [Limit.BeforeEnd]: '结束前',
}
const genderTexts = { MAN: '男性用户', WOMAN: '女性用户', UNKNOWN: ' 未知' }

function describeClosing(limit: TicketPurchaseCondition['ticketPurchaseTimeLimit'], noun: string) {
  const { endTimeType: type, endTime, endTimeValue: value, endTimeUnit } = limit ?? {}
  const unit = endTimeUnit && unitWords[endTimeUnit]
  const moment = type === Limit.DayTime ? endTime : type && limitWords[type] && noun + limitWords[type]
  if (!moment) return '以现场为准'
  return dotted(value && unit ? `${moment}${value}${unit}` : moment)
}

const monthAndDay = (date: string) => `${date.replace('-', '月')}日`

export interface NoticeRow {
  label: string
  value: string
  remark?: string
}

/** When to register, when to come, and who may. */
export function listNotices({ basicInfo, ticketPurchaseInfo, ticketPurchaseCondition }: MallActivityDetail) {
  const join = getJoinText(basicInfo?.type)
  const isByRound = basicInfo?.ticketType === MallActivityTicketType.Round
  const closing = describeClosing(
    ticketPurchaseCondition?.ticketPurchaseTimeLimit,
    isByRound ? '场次' : '活动',
  )
  const { startTime, endTime, dailyStartTime, dailyEndTime } = basicInfo?.mallActivityTime ?? {}
  const days = [...new Set([startTime, endTime].flatMap((time) => dotted(time?.slice(0, 10)) || []))].join(
    '-',
  )
  const rows: NoticeRow[] = []
  if (ticketPurchaseInfo !== undefined)
    rows.push({
      label: `${join}时间：`,
      value: ticketPurchaseInfo ? ` ${dotted(basicInfo?.earliestSaleTime)} - ${closing}` : `不需要${join}`,
    })
  rows.push(
    isByRound
      ? { label: '活动时间', value: `${days} `, remark: '（以现场为准）' }
      : { label: '活动时间', value: `${days} ${formatDailyHours(dailyStartTime, dailyEndTime)}` },
  )

  const {
    memberCardLevels,
    birthdayStartDate: from,
    birthdayEndDate: to,
    gender,
  } = ticketPurchaseCondition?.basicCondition ?? {}
  const levels = memberCardLevels?.map(({ name }) => name).join('、')
  if (levels) rows.push({ label: '限制参与用户的等级:', value: `${levels}用户可参与` })
  if (from && to)
    rows.push({
      label: '限制参与用户的生日范围:',
      value: `生日在${monthAndDay(from)}-${monthAndDay(to)}之间的用户`,
    })
  if (gender) rows.push({ label: '参与人群:', value: genderTexts[gender] ?? '' })
  return rows
}
