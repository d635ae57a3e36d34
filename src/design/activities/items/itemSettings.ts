import { dateFormat } from '@/common/pure/dates'
import { formatDailyHours } from '@/features/activities/activityTexts'
import type { MallActivityDetail } from '@/store/records/mallActivity'

export enum CardLayoutEnum {
  Card,
  LineOfTwo,
  ScrollX,
  TextLeftImageRight,
}

/** How an operator wants the cards. The radius is design pixels. */
export interface CardSettings {
  style?: { borderRadius?: number; boxShadow?: string; border?: string }
  title?: { style?: { fontWeight?: number | string } }
}

/** Unlike the rows of a list, a block always tells both days and the hours. */
export function getTimeText({ basicInfo }: MallActivityDetail, layout: CardLayoutEnum) {
  const { startTime, endTime, dailyStartTime, dailyEndTime } = basicInfo?.mallActivityTime ?? {}
  const [pattern, gap] = layout === CardLayoutEnum.LineOfTwo ? ['mm.dd', ' '] : ['mm月dd日', '']
  const days = `${dateFormat(pattern, startTime)}-${dateFormat(pattern, endTime)}`
  return `${days}${gap}${formatDailyHours(dailyStartTime, dailyEndTime)}`
}
