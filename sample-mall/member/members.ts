import type { Context } from 'hono'

import { ago, days, timeText } from '../clock'
import { countFrom, type SentId, withId } from '../ids'
import { pictureOf } from '../pictures/addresses'
import { refuse, subsiteIdOf } from '../wire'
import { seededMembers } from './seededMembers'

export interface Member {
  id: number
  mobile: string
  nick_name: string
  real_name?: string
  avatar_url: string
  gender: 'MAN' | 'WOMAN' | 'UNKNOWN'
  birthday: string
  id_card?: string
  region_id?: number
  marriage_status?: string
  hobbies?: { id: number; name: string }[]
  reg_time: string
  login_password?: string
  pay_password?: string
  /** Decides the level. It grows with each yuan that is spent, and with gifts. */
  experience: number
  /** Orders of the online mall that were received. */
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
    experience: 6420,
    purchases: 23,
    cards: [
      { subsite_id: 1, card_no: '8600000100000001' },
      { subsite_id: 2, card_no: '8600000200000001' },
    ],
  },
]

const newMember = (id: number, mobile: string): Member => ({
  id,
  mobile,
  nick_name: `枫友${mobile.slice(-4)}`,
  avatar_url: '',
  gender: 'UNKNOWN',
  birthday: '',
  reg_time: timeText(),
  experience: 0,
  purchases: 0,
  cards: [],
})

const nextId = countFrom(1001)

export function addMember(mobile: string, nickName?: string) {
  const member = newMember(nextId(), mobile)
  if (nickName) member.nick_name = nickName
  members.push(member)
  return member
}

/** A member of the first mall since a year. The id, below 100, is the end of the mobile number. */
export function seedMember(seed: Partial<Member> & { id: number }) {
  const mobile = `138000000${String(seed.id).padStart(2, '0')}`
  const member = { ...newMember(seed.id, mobile), reg_time: timeText(ago(days(365))), ...seed }
  openCard(member, 1)
  members.push(member)
  return member
}

for (const seed of seededMembers) seedMember(seed)

export const memberById = (id: SentId) => withId(members, id) ?? refuse(404, '用户不存在', 404)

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
  Object.assign(member, { mobile: '', nick_name: '', id_card: undefined })
}

export const endSession = (session: string) => sessions.delete(session)

export const closeSession = (context: Context) => endSession(sessionOf(context) ?? '')

/** The member whose session the call carries, if any. */
export const visitorOf = (context: Context) =>
  members.find(({ id }) => id === sessions.get(sessionOf(context) ?? ''))

/** The member whose session the call carries; anybody else is refused. */
export const memberOf = (context: Context) =>
  visitorOf(context) ??
  (sessionOf(context) ? refuse(40101, '登录已过期，请重新登录', 401) : refuse(401, '请先登录', 401))

/** The calling member in the mall that the call is for: whose points are meant. */
export const ownerOf = (context: Context) => ({
  memberId: memberOf(context).id,
  subsiteId: subsiteIdOf(context),
})
