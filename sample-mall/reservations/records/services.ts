import { type Moment, onDay } from '../../clock'
import { type SentId, withId } from '../../ids'
import { pictureOf } from '../../pictures/addresses'
import { refuse } from '../../wire'

export interface Place {
  id: number
  name: string
  address?: string
  phone?: string
}

/** Something that the desks lend for a day. */
export interface Service {
  id: number
  name: string
  picture?: string
  /** How many there are, lent or not. */
  stock: number
  deposit?: number
  points?: number
  /** How many days can be booked, today included. */
  timeLimit: number
  lastDay: Moment
  notes?: string
  places: Place[]
  subsiteIds: number[]
}

const desks: Place[] = [
  { id: 1, name: 'L1 总服务台', address: '一层中庭东侧', phone: '0571-88880001' },
  { id: 2, name: 'B2 停车场服务点', address: '地下二层 3 号电梯厅旁', phone: '0571-88880002' },
  { id: 3, name: 'L4 亲子服务站', address: '四层小小世界入口', phone: '0571-88880004' },
]

const notes = '请在预约当天凭二维码领取，并于闭店前归还。<br>物品完好归还后，押金原路退回。'

export const serviceIds = {
  free: 851,
  deposit: 852,
  points: 853,
  onePlace: 854,
  lentOut: 855,
  long: 856,
  thin: 857,
  ended: 858,
  otherMall: 859,
}

const service = (id: number, name: string, things: string, terms: Partial<Service> = {}): Service => ({
  id,
  name,
  picture: things ? pictureOf('photo', { things, width: 500, height: 400 }) : undefined,
  stock: 30,
  timeLimit: 7,
  lastDay: onDay(180),
  notes,
  places: desks,
  subsiteIds: [1, 2],
  ...terms,
})

export const services: Service[] = [
  service(serviceIds.free, '爱心雨伞', '☂️', { stock: 60 }),
  service(serviceIds.deposit, '亲子推车', '🛒', { deposit: 100 }),
  service(serviceIds.points, '移动电源', '🔋', { points: 200 }),
  service(serviceIds.onePlace, '轮椅', '🦽', { stock: 8, timeLimit: 1, places: desks.slice(0, 1) }),
  service(serviceIds.lentOut, '拍立得相机', '📷', { stock: 0, deposit: 300 }),
  service(serviceIds.long, '屋顶花园双人露营套装（含帐篷、天幕、折叠桌椅与氛围灯）', '⛺', {
    deposit: 199.9,
    notes: notes.repeat(3),
    places: [
      {
        id: 4,
        name: 'L6 屋顶花园星空露营地器材租借与归还服务中心',
        address: '六层北侧观光电梯出口右转，穿过玻璃花房后沿木栈道步行约一百米',
      },
    ],
  }),
  service(serviceIds.thin, '针线包', '', { notes: undefined, places: [] }),
  service(serviceIds.ended, '夏日小风扇', '🪭', { lastDay: onDay(-2) }),
  service(serviceIds.otherMall, '江畔单车', '🚲', { deposit: 50, subsiteIds: [2] }),
]

export const serviceById = (id: SentId) => withId(services, id) ?? refuse(404, '服务不存在', 404)
