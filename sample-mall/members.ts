import type { Context } from 'hono'

export interface Member {
  id: number
  mobile: string
  nickname: string
}

export const members: Member[] = [{ id: 1, mobile: '13800000001', nickname: '林夏' }]

const sessions = new Map<string, number>()

export function openSession(member: Member) {
  const session = crypto.randomUUID()
  sessions.set(session, member.id)
  return session
}

/** The member whose session the call carries. */
export const memberOf = (context: Context) =>
  members.find(({ id }) => id === sessions.get(context.req.header('usersession') ?? ''))
