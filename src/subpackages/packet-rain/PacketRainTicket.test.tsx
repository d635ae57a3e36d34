import { act, fireEvent, screen } from '@testing-library/react-native'

import { ActivityStatus } from '@/common/enums/campaign'
import type { LotteryDrawResult } from '@/services/games/lottery'
import { openHome } from '@/store/testing/openPage'

import { initRainDrops } from './initRainDrops'
import { PacketRainTicket } from './PacketRainTicket'

let ticket: Parameters<typeof PacketRainTicket>[0]
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

async function open(
  executeStatus: ActivityStatus,
  availableTimes: number,
  reward?: LotteryDrawResult,
  isDrawing = false,
) {
  ticket = { executeStatus, availableTimes, reward, isDrawing, onStart: jest.fn(), onAgain: jest.fn() }
  await openHome(() => <PacketRainTicket {...ticket} />)
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('it counts 3, 2, 1, draws at the second tap alone, and rains for ten seconds', async () => {
  await open(ActivityStatus.Started, 1)
  for (const count of [3, 2, 1]) {
    expect(screen.getByLabelText(`倒计时 ${count}`)).toBeTruthy()
    await wait(1000)
  }
  const [one, other] = screen.getAllByLabelText('红包')
  fireEvent(one!, 'touchStart')
  fireEvent.press(one!)
  expect(ticket.onStart).not.toHaveBeenCalled()
  act(() => [other, one, other].forEach((envelope) => fireEvent(envelope!, 'touchStart')))
  expect(ticket.onStart).toHaveBeenCalledTimes(1)
  await wait(9000)
  expect(screen.getByText('1S')).toBeTruthy()
  await wait(1000)
  expect(screen.queryAllByLabelText('红包')).toEqual([])
})

test('whoever catches too few envelopes can play again', async () => {
  await open(ActivityStatus.Started, 1)
  await wait(3000)
  await wait(10_000)
  fireEvent.press(screen.getByLabelText('再来一次'))
  await wait(0)
  expect(screen.getByLabelText('倒计时 3')).toBeTruthy()
})

test('a draw that outlasts the rain shows that it is under way', async () => {
  await open(ActivityStatus.Started, 1, undefined, true)
  await wait(3000)
  await wait(10_000)
  await wait(1000)
  expect(screen.getByText('加载中')).toBeTruthy()
  expect(screen.queryByLabelText('再来一次')).toBeNull()
})

test('the taps that go on after the rain do not close its reward', async () => {
  await open(ActivityStatus.Started, 1, { sequence: 1, name: '十元券' })
  await wait(3000)
  await wait(10_000)
  fireEvent.press(screen.getByLabelText('关闭', { hidden: true }))
  fireEvent.press(screen.getByLabelText('再来一次'))
  expect(screen.getByText('恭喜你获得以下奖励')).toBeTruthy()
  await wait(1000)
  fireEvent.press(screen.getByLabelText('关闭'))
  await wait(1000)
  expect(screen.queryByText('恭喜你获得以下奖励')).toBeNull()
  expect(screen.getByLabelText('再来一次')).toBeTruthy()
})

test.each([
  [ActivityStatus.NotStarted, 3, '活动未开始'],
  [ActivityStatus.Complete, 0, '活动已结束'],
  [ActivityStatus.Started, 0, '抽奖次数已用完'],
])('%s with %i chances shows "%s" and no rain', async (status, chances, picture) => {
  await open(status, chances)
  await wait(4000)
  expect(screen.getByLabelText(picture)).toBeTruthy()
  expect(screen.queryAllByLabelText('红包')).toEqual([])
})

test.each([0, 0.5, 0.999])('envelopes stay within the width, in two waves (at random %d)', (random) => {
  const envelopes = initRainDrops(375, 555, () => random)
  expect(envelopes.filter(({ x, width }) => x < 0 || x + width > 375)).toEqual([])
  expect(new Set(envelopes.slice(0, 3).map(({ x }) => Math.floor(x / 125))).size).toBe(3)
  expect(envelopes.slice(3).every(({ y }) => y <= -555)).toBe(true)
})
