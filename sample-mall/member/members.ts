import type { Context } from 'hono'

import { pictureOf } from '../pictures/addresses'
import { refuse } from '../wire'
import { type RewardCoupon, welcome } from './rewards'

export interface Member {
  id: number
  mobile: string
  nick_name: string
  real_name?: string
  avatar_url: string
  gender: 'MAN' | 'WOMAN' | 'UNKNOWN'
  birthday: string
  reg_time: string
  login_password?: string
  pay_password?: string
  points: number
  gold: number
  coupons: RewardCoupon[]
  /** What is left on each coupon that is spent bit by bit. */
  balance_coupons: number[]
  /** Decides the level. It grows with each yuan that is spent, and with gifts. */
  experience: number
  spent: number
  purchases: number
  /** One card for each mall that the member has joined. */
  cards: { subsite_id: number; card_no: string }[]
}

/** The code that every SMS of the sample mall carries. */
export const smsCode = '123456'

export const members: Member[] = [
  {
    id: 1,
    mobile: '13800000001',
    nick_name: '林夏',
    real_name: '林夏',
    avatar_url: pictureOf('avatar', { thing: '👩🏻' }),
    gender: 'WOMAN',
    birthday: '1996-05-20',
    reg_time: '2023-04-16 11:20:00',
    login_password: 'maple2025',
    pay_password: '123456',
    points: 2680,
    gold: 128,
    coupons: [...welcome.coupons],
    balance_coupons: [50, 36.5],
    experience: 6420,
    spent: 6420,
    purchases: 23,
    cards: [
      { subsite_id: 1, card_no: '8600000100000001' },
      { subsite_id: 2, card_no: '8600000200000001' },
    ],
  },
]

const now = () => new Date().toISOString().slice(0, 19).replace('T', ' ')

export function addMember(mobile: string, nickName?: string) {
  const member: Member = {
    id: members.length + 1,
    mobile,
    nick_name: nickName || `枫友${mobile.slice(-4)}`,
    avatar_url: '',
    gender: 'UNKNOWN',
    birthday: '',
    reg_time: now(),
    points: welcome.points,
    gold: 0,
    coupons: [...welcome.coupons],
    balance_coupons: [],
    experience: 0,
    spent: 0,
    purchases: 0,
    cards: [],
  }
  members.push(member)
  return member
}

/** Joins a mall: from now on the member has its card. */
export function openCard(member: Member, subsiteId: number) {
  if (member.cards.some((card) => card.subsite_id === subsiteId)) return
  const number = `8600${String(subsiteId).padStart(4, '0')}${String(member.id).padStart(8, '0')}`
  member.cards.push({ subsite_id: subsiteId, card_no: number })
}

const sessions = new Map<string, number>()

export function openSession(member: Member) {
  const session = crypto.randomUUID()
  sessions.set(session, member.id)
  return session
}

const sessionOf = (context: Context) => context.req.header('usersession')

/** Ends the membership. The number is free again, and nobody is logged in any more. */
export function closeAccount(member: Member) {
  for (const [session, id] of sessions) if (id === member.id) sessions.delete(session)
  Object.assign(member, { mobile: '', nick_name: '' })
}

export const closeSession = (context: Context) => sessions.delete(sessionOf(context) ?? '')

/** The member whose session the call carries, if any. */
export const visitorOf = (context: Context) =>
  members.find(({ id }) => id === sessions.get(sessionOf(context) ?? ''))

/** The member whose session the call carries; anybody else is refused. */
export const memberOf = (context: Context) =>
  visitorOf(context) ??
  (sessionOf(context) ? refuse(40101, '登录已过期，请重新登录', 401) : refuse(401, '请先登录', 401))
