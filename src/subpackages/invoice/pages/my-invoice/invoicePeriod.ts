const FIRST_YEAR = 2021
const WHOLE_YEAR = 0

/** A month of a year, or with the month 0 all of it. */
export interface InvoicePeriod {
  year: number
  month: number
}

export const wholeYear = (year: number): InvoicePeriod => ({ year, month: WHOLE_YEAR })

/** The latest first. */
export const getYears = (today: Date) =>
  Array.from({ length: today.getFullYear() - FIRST_YEAR + 1 }, (_, index) => today.getFullYear() - index)

export const getMonths = (year: number, today: Date) =>
  Array.from({ length: 1 + (year === today.getFullYear() ? today.getMonth() + 1 : 12) }, (_, month) => month)

export const getMonthLabel = (month: number) => (month === WHOLE_YEAR ? '全年' : `${month}月`)

export const getPeriodLabel = (period?: InvoicePeriod) =>
  period ? `${period.year}年${getMonthLabel(period.month)}` : '开票时间'

const startOf = (year: number, month: number) => `${year}-${String(month).padStart(2, '0')}-01 00:00:00`

export function getTimeRange(period?: InvoicePeriod) {
  if (!period) return { invoiceStartTime: '', invoiceEndTime: '' }
  const { year, month } = period
  const endsWithYear = month === WHOLE_YEAR || month === 12
  return {
    invoiceStartTime: startOf(year, month || 1),
    invoiceEndTime: endsWithYear ? startOf(year + 1, 1) : startOf(year, month + 1),
  }
}
