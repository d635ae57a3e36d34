import { nearestDay, toChosenRange, toTimeQuery } from './chosenRange'

const june = new Date(2024, 5, 1)
const may = new Date(2024, 4, 6)

beforeAll(() => jest.useFakeTimers({ now: new Date('2024-05-20T15:00:00+08:00') }))
afterAll(() => jest.useRealTimers())

test.each([
  ['points', undefined, undefined, '全部'],
  ['points', undefined, may, undefined],
  ['points', june, may, ['2024.05.06-2024.06.01', ['2024-05-06', '2024-06-01']]],
  ['points', may, undefined, ['2024.05.06-2024.05.20', ['2024-05-06', '2024-05-20']]],
  ['points', june, undefined, ['2024.05.20-2024.06.01', ['2024-05-20', '2024-06-01']]],
  ['gold', june, may, ['2024-06-01-2024-05-06', ['2024-06-01', '2024-05-06']]],
] as const)('%s from %s to %s', (choice, start, end, range) => {
  expect(toChosenRange(choice, start, end)).toEqual(range)
})

test('the last day counts to its last second', () => {
  expect(toTimeQuery(toChosenRange('points', may, may)!)).toEqual({
    startTime: '2024-05-06 00:00:00',
    endTime: '2024-05-06 23:59:59',
  })
})

test('a day that the month lacks becomes its last', () => {
  expect([nearestDay(2024, 2, 31), nearestDay(2023, 2, 29)]).toEqual([
    new Date(2024, 1, 29),
    new Date(2023, 1, 28),
  ])
})
