import { MallActivityTicketType } from '@/common/enums/mallActivity'

import { ActivityListLayout, getCountdownInfo, transformActivityTime } from './activityTexts'

afterEach(() => jest.useRealTimers())

test.each([
  ['2024-05-02 11:01:01', '1天01:01:01'],
  ['2024/05/01 10:00:59', '0天00:00:59'],
  ['2024-08-10 10:00:00', '101天00:00:00'],
  ['2024-05-01 10:00:00', ''],
  ['2024-04-30 10:00:00', ''],
  ['', ''],
  [null, ''],
])('the time until %p reads %p', (moment, text) => {
  jest.useFakeTimers({ now: new Date(2024, 4, 1, 10) })
  expect(getCountdownInfo(moment)).toBe(text)
})

const { List, Double } = ActivityListLayout
const { Round, Activity } = MallActivityTicketType

test.each([
  ['2024-05-03', List, Activity, '05月01日-05月03日 09:30-17:00'],
  ['2024-05-03', Double, Activity, '05.01-05.03 09:30-17:00'],
  ['2024-05-01 17:00:00', List, Round, '05月01日'],
  ['2025-05-01', Double, Round, '05.01'],
  [null, List, Round, '05月01日'],
  ['2024-05-03', 7 as ActivityListLayout, Activity, '-'],
])('from the first of May to %p in layout %p, sold by %s', (end, layout, ticketType, text) => {
  expect(transformActivityTime('2024-05-01 09:30:00', end, '09:30:00', '17:00:00', layout, ticketType)).toBe(
    text,
  )
})
