import { type Moment, onDay, onDays, type Period } from '../../clock'
import { type SentId, withId } from '../../ids'
import { pictureOf } from '../../pictures/addresses'
import type { Room } from '../../pictures/rooms'
import { refuse } from '../../wire'

/** Members collect codes during its period; one of them wins at the draw. */
export interface LotteryCodeActivity extends Period {
  id: number
  name: string
  drawsAt: Moment
  reward: { name: string; picture: string }
  /** Takes the place of the prize's on the activity's page. */
  pagePicture?: string
  /** The points that a further code costs. */
  price?: number
  /** Without them, every mall takes part. */
  subsiteIds?: number[]
}

export const lotteryCodeIds = {
  running: 851,
  coming: 852,
  awaitingDraw: 853,
  drawn: 854,
  redeemed: 855,
  lost: 856,
  lapsed: 857,
  otherMall: 858,
}

const prize = (name: string, things: string, room: Room) => ({
  name,
  picture: pictureOf('photo', { things, room, width: 690, height: 560 }),
})

// prettier-ignore
export const lotteryCodeActivities: LotteryCodeActivity[] = [
  { id: lotteryCodeIds.running, name: '0 元抽降噪耳机', reward: prize('头戴式降噪耳机', '🎧', 'mist'), ...onDays(-2, 5), drawsAt: onDay(6, '20:00'), price: 200, pagePicture: pictureOf('photo', { things: '🎧🎵🎁', room: 'mist', width: 750, height: 750 }) },
  { id: lotteryCodeIds.coming, name: '春日相机大抽奖', reward: prize('复古微单相机', '📷', 'peach'), ...onDays(3, 10), drawsAt: onDay(11, '20:00') },
  { id: lotteryCodeIds.awaitingDraw, name: '智能手表免费拿', reward: prize('运动智能手表', '⌚', 'lilac'), ...onDays(-8, -1), drawsAt: onDay(1, '20:00') },
  { id: lotteryCodeIds.drawn, name: '周年庆锦鲤', reward: prize('全馆大礼包', '🎁', 'cream'), ...onDays(-20, -10), drawsAt: onDay(-9, '20:00') },
  { id: lotteryCodeIds.redeemed, name: '秋日香氛礼', reward: prize('木质香薰礼盒', '🕯️', 'peach'), ...onDays(-30, -22), drawsAt: onDay(-21, '20:00') },
  { id: lotteryCodeIds.lost, name: '澜枫广场十周年感恩回馈全城会员专属超级幸运大抽奖', reward: prize('双人海岛五天四晚自由行，含往返机票、海景酒店、每日早餐与一次出海浮潜体验', '🏝️', 'mist'), ...onDays(-40, -32), drawsAt: onDay(-31, '20:00') },
  { id: lotteryCodeIds.lapsed, name: '夏日露营季', reward: prize('双人帐篷', '⛺', 'green'), ...onDays(-70, -62), drawsAt: onDay(-61, '20:00') },
  { id: lotteryCodeIds.otherMall, name: '滨江骑行大抽奖', reward: prize('城市折叠自行车', '🚲', 'mist'), ...onDays(-2, 5), drawsAt: onDay(6, '20:00'), subsiteIds: [2] },
]

export const lotteryCodeActivityById = (id: SentId) =>
  withId(lotteryCodeActivities, id) ?? refuse(404, '活动不存在', 404)
