import { type Moment, onDay, onDays, type Period } from '../../clock'
import { pictureOf } from '../../pictures/addresses'
import type { Room } from '../../pictures/rooms'

/** Members collect codes during its period; one of them wins at the draw. */
export interface LotteryCodeActivity extends Period {
  id: number
  name: string
  drawsAt: Moment
  reward: { name: string; picture: string }
}

export const lotteryCodeIds = { running: 851, coming: 852, awaitingDraw: 853, drawn: 854 }

const prize = (name: string, things: string, room: Room) => ({
  name,
  picture: pictureOf('photo', { things, room, width: 690, height: 560 }),
})

// prettier-ignore
export const lotteryCodeActivities: LotteryCodeActivity[] = [
  { id: lotteryCodeIds.running, name: '0 元抽降噪耳机', reward: prize('头戴式降噪耳机', '🎧', 'mist'), ...onDays(-2, 5), drawsAt: onDay(6, '20:00') },
  { id: lotteryCodeIds.coming, name: '春日相机大抽奖', reward: prize('复古微单相机', '📷', 'peach'), ...onDays(3, 10), drawsAt: onDay(11, '20:00') },
  { id: lotteryCodeIds.awaitingDraw, name: '智能手表免费拿', reward: prize('运动智能手表', '⌚', 'lilac'), ...onDays(-8, -1), drawsAt: onDay(1, '20:00') },
  { id: lotteryCodeIds.drawn, name: '周年庆锦鲤', reward: prize('全馆大礼包', '🎁', 'cream'), ...onDays(-20, -10), drawsAt: onDay(-9, '20:00') },
]
