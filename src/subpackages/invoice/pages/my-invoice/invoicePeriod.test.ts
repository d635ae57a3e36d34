import { getMonthLabel, getMonths, getPeriodLabel, getTimeRange, getYears } from './invoicePeriod'

test('the choice reaches from 2021 to the present month', () => {
  const today = new Date(2025, 2, 9)
  expect(getYears(today)).toEqual([2025, 2024, 2023, 2022, 2021])
  expect(getMonths(2025, today).map(getMonthLabel)).toEqual(['全年', '1月', '2月', '3月'])
  expect(getMonths(2024, today)).toHaveLength(13)
})

test.each([
  [0, '2024年全年', '2024-01', '2025-01'],
  [9, '2024年9月', '2024-09', '2024-10'],
  [12, '2024年12月', '2024-12', '2025-01'],
])('the month %i of 2024', (month, label, start, end) => {
  expect(getPeriodLabel({ year: 2024, month })).toBe(label)
  expect(getTimeRange({ year: 2024, month })).toEqual({
    invoiceStartTime: `${start}-01 00:00:00`,
    invoiceEndTime: `${end}-01 00:00:00`,
  })
})
