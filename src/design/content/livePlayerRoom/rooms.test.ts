import { LivePlayerStatus } from '@/common/enums/live'
import type { LiveRoom } from '@/services/content/live'

import { findRooms, transformEntity } from './rooms'

const { OnAir, Waiting, End, Forbidden } = LivePlayerStatus
const rooms = [OnAir, Forbidden, End, Waiting].map((liveStatus, index) => ({
  roomid: index + 1,
  liveStatus,
})) as LiveRoom[]

test.each([
  [[], [1, 3, 4]],
  [
    ['4', '2', '1'],
    [1, 4],
  ],
  [['9'], []],
])('of the chosen rooms %j, members see %j', (chosen, seen) => {
  const found = findRooms(
    rooms,
    chosen.map((id) => ({ id })),
  )
  expect(found.map(({ roomid }) => roomid)).toEqual(seen)
})

test.each([
  [new Date(2024, 4, 1, 19, 30), '预告', '今日 19:30 开播'],
  [new Date(2024, 4, 2, 9, 5), '预告', '05-02 09:05 开播'],
  [new Date(2024, 4, 1, 12), '直播中', undefined],
  [new Date(2024, 4, 1, 11), '直播中', undefined],
  [new Date(2024, 4, 1, 10, 59, 59), '回放', undefined],
])('at noon, a room that is open for an hour from %s is "%s"', (start, statusLabel, titleLabel) => {
  jest.useFakeTimers({ now: new Date(2024, 4, 1, 12) })
  const startTime = start.getTime() / 1000
  const room = transformEntity({ startTime, endTime: startTime + 3600, liveStatus: LivePlayerStatus.OnAir })
  expect(room).toMatchObject({ statusLabel })
  expect(room.titleLabel).toBe(titleLabel)
})

test('a room without its times is what the server says', () => {
  const room = { startTime: null, endTime: 5, liveStatus: LivePlayerStatus.Waiting }
  expect(transformEntity(room)).toMatchObject({ statusLabel: '预告', titleLabel: undefined })
})
