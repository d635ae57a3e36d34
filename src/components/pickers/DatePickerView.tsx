import { useState } from 'react'

import { useFollowState } from '../hooks/useFollowState'
import { PickGroup } from './PickGroup'

interface Props {
  /** The date that shows; today without it. */
  value?: Date
  /** The first and the last day to choose from. */
  start?: Date
  end?: Date
  precision?: 'year' | 'month' | 'day'
  onChange?: (date: Date) => void
}

const FIRST_DAY = new Date(1900, 0, 1)
const LAST_DAY = new Date(2900, 11, 31)

type Numbers = [year: number, month: number, day: number]

const numbersOf = (date: Date): Numbers => [date.getFullYear(), date.getMonth(), date.getDate()]
const lastDayOf = (year: number, month: number) => new Date(year, month + 1, 0).getDate()

/** Each number as near to what was wanted as the bounds and the month allow. */
function fit([year, month, day]: Numbers, start: Numbers, end: Numbers): Numbers {
  const days = ([y, m, d]: Numbers) => (y * 12 + m) * 31 + d
  const wanted: Numbers = [year, month, Math.min(day, lastDayOf(year, month))]
  if (days(wanted) < days(start)) return start
  return days(wanted) > days(end) ? end : wanted
}

const range = (first: number, last: number, label = (value: number) => value) =>
  Array.from({ length: Math.max(last - first + 1, 0) }, (_, index) => ({
    label: label(first + index),
    value: first + index,
  }))

/** Wheels for year, month and day, which offer only what lies within the bounds. */
export function DatePickerView({
  value,
  start = FIRST_DAY,
  end = LAST_DAY,
  precision = 'day',
  onChange,
}: Props) {
  const [today] = useState(() => new Date())
  const [time, setTime] = useFollowState((value ?? today).getTime())
  const first = numbersOf(start)
  const last = numbersOf(end)
  const shown = fit(numbersOf(new Date(time)), first, last)
  const [year, month, day] = shown

  const isFirstYear = year === first[0]
  const isLastYear = year === last[0]
  const isFirstMonth = isFirstYear && month === first[1]
  const isLastMonth = isLastYear && month === last[1]
  const columns = [
    { label: '年', value: year, options: range(first[0], last[0]) },
    {
      label: '月',
      value: month,
      options: range(isFirstYear ? first[1] : 0, isLastYear ? last[1] : 11, (index) => index + 1),
    },
    {
      label: '日',
      value: day,
      options: range(isFirstMonth ? first[2] : 1, isLastMonth ? last[2] : lastDayOf(year, month)),
    },
  ]

  function pick(values: (number | undefined)[]) {
    const wanted = shown.map((number, index) => values[index] ?? number) as Numbers
    const date = new Date()
    date.setFullYear(...fit(wanted, first, last))
    setTime(date.getTime())
    onChange?.(date)
  }

  return (
    <PickGroup optionsGroup={columns.slice(0, { year: 1, month: 2, day: 3 }[precision])} onChange={pick} />
  )
}
