import { ago, days, isRunning, type Moment, onDays, type Period } from '../../clock'
import { type SentId, withId } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { type Member, members } from '../../member/members'
import { give, type Reward, rewardCoupon } from '../../member/rewards'
import { refuse } from '../../wire'

export interface InvitationReward extends Reward {
  /** Fetched at the service desk. */
  custom?: string
}

export interface Invitation extends Period {
  id: number
  name: string
  subsiteIds: number[]
  tiers: { friends: number; thing: string; reward: InvitationReward }[]
  isDisabled?: boolean
  isSoldOut?: boolean
  /** Its pictures come as fields of their own, without a page configuration. */
  isOlder?: boolean
}

export const invitationIds = {
  running: 881,
  coming: 882,
  ended: 883,
  otherMall: 884,
  soldOut: 885,
  disabled: 886,
}

// prettier-ignore
const tiers: Invitation['tiers'] = [
  { friends: 1, thing: '🪙', reward: { points: 100 } },
  { friends: 3, thing: '☕', reward: { points: 200, coupons: [rewardCoupon('coffee')] } },
  { friends: 5, thing: '🧸', reward: { gold: 20, experience: 50, custom: '限定小熊' } },
]

const ids = invitationIds
const usual = { subsiteIds: [1, 2, 3], tiers, ...onDays(-20, 40) }

const invitations: Invitation[] = [
  { ...usual, id: ids.running, name: '邀好友得好礼' },
  { ...usual, id: ids.coming, name: '新春邀请', ...onDays(5, 30) },
  { ...usual, id: ids.ended, name: '中秋邀请', ...onDays(-60, -30), tiers: tiers.slice(1, 2), isOlder: true },
  { ...usual, id: ids.otherMall, name: '滨江邀请', subsiteIds: [2] },
  { ...usual, id: ids.soldOut, name: '限量邀请礼', tiers: tiers.slice(0, 2), isSoldOut: true },
  { ...usual, id: ids.disabled, name: '暂停的邀请', isDisabled: true },
]

export const invitationById = (id: SentId) => withId(invitations, id) ?? refuse(404, '活动不存在', 404)

export const invitationCodeOf = (invitationId: number, memberId: number) => `Y${invitationId}M${memberId}`

interface Invited {
  invitationId: number
  inviterId: number
  friendId: number
  at: Moment
  counts: boolean
}

const invited: Invited[] = [memberIds.suXiaoman, memberIds.creator, memberIds.long, memberIds.thin].map(
  (friendId, index) => ({
    invitationId: ids.running,
    inviterId: memberIds.linXia,
    friendId,
    at: ago(days(3.3 * (index + 1))),
    counts: friendId !== memberIds.thin,
  }),
)

/** The latest first. */
export const invitedBy = (invitationId: number, inviterId?: number) =>
  invited.filter((one) => one.invitationId === invitationId && one.inviterId === inviterId)

export const inviteeCountOf = (invitationId: number, inviterId?: number) =>
  invitedBy(invitationId, inviterId).filter(({ counts }) => counts).length

/** By the member's code: the latest reward that they have not been told of. That of a friend counts no friends. */
const untold = new Map<string, { reward: InvitationReward; friends?: number }>([
  [invitationCodeOf(ids.running, memberIds.linXia), tiers[1]!],
])

export function takeUntoldReward(invitationId: number, memberId: number) {
  const code = invitationCodeOf(invitationId, memberId)
  const news = untold.get(code)
  untold.delete(code)
  return news
}

const forTheFriend = { coupons: [rewardCoupon('coffee')] }

/** Somebody has registered with a code. One that is no invitation's keeps nobody from registering. */
export function countInvitation(shareCode: unknown, friend: Member, subsiteId: number) {
  const [, invitationId, inviterId] = /^Y(\d+)M(\d+)$/i.exec(String(shareCode)) ?? []
  const [invitation, inviter] = [withId(invitations, invitationId), withId(members, inviterId)]
  if (!invitation || !inviter || inviter === friend) return
  const { id, isDisabled, isSoldOut, subsiteIds } = invitation
  const counts = isRunning(invitation) && !isDisabled && subsiteIds.includes(subsiteId)
  invited.unshift({ invitationId: id, inviterId: inviter.id, friendId: friend.id, at: Date.now(), counts })
  if (!counts || isSoldOut) return

  give(friend, forTheFriend, subsiteId, '受邀有礼')
  untold.set(invitationCodeOf(id, friend.id), { reward: forTheFriend })
  const tier = invitation.tiers.find(({ friends }) => friends === inviteeCountOf(id, inviter.id))
  if (!tier) return
  give(inviter, tier.reward, subsiteId, '邀请有礼')
  untold.set(invitationCodeOf(id, inviter.id), tier)
}
