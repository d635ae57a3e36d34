import { CheckinStatus } from '@/common/enums/member'
import { mallNow, parseDate } from '@/common/pure/dates'
import { getDateListByMonth, isDateInCurrentMonth } from '@/components/pickers/calendarDates'
import type { CalendarExtraInfo } from '@/components/pickers/Day'
import type { CheckinActivity, CheckinRecord, CheckinRewardRule } from '@/services/member/checkIn'

import { CalendarRewardExtra } from './CalendarRewardExtra'

export enum RewardDayType {
  Continuous = 'continuous',
  Total = 'total',
  Special = 'special',
}

interface CalendarRewards {
  extraInfo?: CalendarExtraInfo[]
  /** The days whose number gives way to a picture, by their dates. */
  customDaysMap?: Map<string, RewardDayType>
}

/** What the rest of the month brings to a member who checks in every day from now on. */
export function getCalendarExtraInfo(activity: CheckinActivity, record: CheckinRecord): CalendarRewards {
  if (activity.status !== CheckinStatus.Running) return {}
  const { daysRewardRuleVo: daily, endTime } = activity
  const today = mallNow()
  const lastDay = endTime && isDateInCurrentMonth(endTime) ? parseDate(endTime).getDate() : 31
  const specialDays = new Set(activity.specialDayRewardVos?.map(({ specialDayTime }) => specialDayTime))

  const extraInfo: CalendarExtraInfo[] = []
  const customDaysMap = new Map<string, RewardDayType>()
  for (const { date, currentMonth, fullDateStr } of getDateListByMonth(today, 0)) {
    const offset = date - today.getDate()
    const isToCome = currentMonth && date <= lastDay && offset >= (record.todayCheckin ? 1 : 0)
    if (!isToCome) continue

    const mark = (type: RewardDayType, text: string) => {
      extraInfo.push({ value: fullDateStr, text, color: '#FF5330', fontSize: 20 })
      customDaysMap.set(fullDateStr, type)
    }
    const more = offset + (record.todayCheckin ? 0 : 1)
    const findRule = (rules: CheckinRewardRule[] | null | undefined, count?: number | null) =>
      rules?.find((rule) => !rule.receivedReward && Number(rule.conditionValue) === (count ?? 0) + more)
    const continuous = findRule(activity.continuonsCheckinRuleVos, record.continuousCheckinCount)
    const total = findRule(activity.totalCheckinRuleVos, record.totalCount)

    if (specialDays.has(fullDateStr)) mark(RewardDayType.Special, '特殊奖')
    else if (continuous) mark(RewardDayType.Continuous, `连签${continuous.conditionValue}天`)
    else if (total) mark(RewardDayType.Total, `累计${total.conditionValue}天`)
    else if (daily)
      extraInfo.push({
        value: fullDateStr,
        text: '',
        color: '#FF5330',
        fontSize: 20,
        customRender: () => <CalendarRewardExtra reward={daily} />,
      })
  }
  return { extraInfo, customDaysMap }
}
