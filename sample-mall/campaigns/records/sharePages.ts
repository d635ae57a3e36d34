import { ago, hours, isRunning, type Moment, onDays, type Period } from '../../clock'
import { type SentId, withId } from '../../ids'
import { memberIds } from '../../member/memberIds'
import type { Member } from '../../member/members'
import { give, type Reward, rewardCoupon } from '../../member/rewards'
import { refuse } from '../../wire'

export interface SharePageActivity extends Period {
  id: number
  name: string
  subsiteIds: number[]
  rules: { eventType: string; friends: number; reward: Reward }[]
  isDisabled?: boolean
  /** Without a picture and a description. */
  isThin?: boolean
}

/** The topic that all of them want to be shared. */
export const sharedTopic = { id: 101, name: '春日焕新季' }

export const sharePageIds = { running: 891, coming: 892, ended: 893, otherMall: 894, disabled: 895 }

export const forVisits = { eventType: 'SHARE_PAGE_VISITOR_ACCESS', friends: 8, reward: { points: 20 } }

export const forRegistrations = {
  eventType: 'SHARE_PAGE_MEMBER_REGISTER',
  friends: 3,
  reward: {
    coupons: [rewardCoupon('stackable', 2), rewardCoupon('parkingTwoHours'), rewardCoupon('packageOfThree')],
  },
}

const ids = sharePageIds
const usual = { subsiteIds: [1, 2, 3], rules: [forRegistrations, forVisits], ...onDays(-20, 20) }

const activities: SharePageActivity[] = [
  { ...usual, id: ids.running, name: '分享春天' },
  { ...usual, id: ids.coming, name: '新春分享', ...onDays(1, 20), rules: [], isThin: true },
  { ...usual, id: ids.ended, name: '中秋分享', ...onDays(-60, -30) },
  { ...usual, id: ids.otherMall, name: '滨江分享', subsiteIds: [2] },
  { ...usual, id: ids.disabled, name: '暂停的分享', isDisabled: true },
]

export const sharePageById = (id: SentId) => withId(activities, id) ?? refuse(404, '活动不存在', 404)

const names = ['阿茶', '南风', '每个周末都想去逛街喝咖啡看展览的小鹿同学', '栗子', '木木', '一一', '晚晴']
const faces = ['🐱', '🐻', '🦊', '🐼', '🐰']

interface Visit {
  id: number
  name?: string
  face?: string
  hasRegistered: boolean
  at: Moment
}

/** The latest first. The fourth has told nothing of themselves. */
const earlierVisits = Array.from({ length: 30 }, (_, index): Visit => ({
  id: index + 1,
  name: index === 3 ? undefined : names[index % names.length],
  face: index === 3 ? undefined : faces[index % faces.length],
  hasRegistered: index % 8 === 0,
  at: ago(hours(14 * index + 2)),
}))

const keyOf = (activityId: number, memberId: number, subsiteId: number) =>
  [activityId, memberId, subsiteId].join()

/** Until somebody shares, only 林夏 has, in the first mall. */
const visits = new Map([[keyOf(ids.running, memberIds.linXia, 1), earlierVisits]])

export const visitsOf = ({ id }: SharePageActivity, memberId: number, subsiteId: number) =>
  visits.get(keyOf(id, memberId, subsiteId)) ?? []

/** Two friends look at once at what a member shares. */
export function countShare(topicId: SentId, member: Member, subsiteId: number) {
  if (Number(topicId) !== sharedTopic.id) return
  for (const activity of activities) {
    if (!isRunning(activity) || activity.isDisabled || !activity.subsiteIds.includes(subsiteId)) continue
    const earlier = visitsOf(activity, member.id, subsiteId)
    const friends = [0, 1].map((index): Visit => {
      const id = earlier.length + 2 - index
      return { id, name: names[id % names.length], hasRegistered: false, at: Date.now() }
    })
    visits.set(keyOf(activity.id, member.id, subsiteId), [...friends, ...earlier])
    if ((earlier.length + friends.length) % forVisits.friends === 0)
      give(member, forVisits.reward, subsiteId, '分享有礼')
  }
}
