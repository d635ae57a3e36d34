import { days, during, hours, isRunning, onDays, type Period, phaseOf } from '../../clock'
import { type SentId, withId } from '../../ids'
import type { Member } from '../../member/members'
import { pictureOf } from '../../pictures/addresses'
import { refuse } from '../../wire'
import { type CouponRule, couponRule, couponRules } from './couponRules'
import { claimCoupon } from './coupons'

/** Members choose some of its coupons. */
export interface SelectionActivity extends Period {
  id: number
  name: string
  limit: number
  rules: CouponRule[]
}

export const selectionActivityIds = { twoOfFive: 381, coming: 382, over: 383 }

type Offer = [ruleId: number, name: string, thing: string, value: number, from: number]

function plan(id: number, name: string, limit: number, period: Period, offers: Offer[]): SelectionActivity {
  const rules = offers.map(([ruleId, ruleName, thing, value, from]) =>
    couponRule(ruleId, ruleName, 'CASH', {
      valueType: 'AMOUNT',
      value,
      condition: { type: 'MONEY', value: from },
      channel: 'OFFLINE',
      claiming: period,
      limit: 1,
      picture: pictureOf('goods', { thing }),
    }),
  )
  couponRules.push(...rules)
  return { id, name, limit, rules, ...period }
}

const selectionActivities = [
  plan(selectionActivityIds.twoOfFive, '寻味周', 2, onDays(-1, 6), [
    [3811, '火锅 40 元券', '🍲', 40, 200],
    [3812, '寿司 30 元券', '🍣', 30, 150],
    [3813, '面馆 8 元券', '🍜', 8, 40],
    [3814, '烘焙 10 元券', '🥐', 10, 50],
    [3815, '茶饮 5 元券', '🧋', 5, 25],
  ]),
  plan(selectionActivityIds.coming, '换季焕新', 1, during(hours(26), days(4)), [
    [3821, '服饰 80 元券', '🧥', 80, 500],
    [3822, '鞋履 60 元券', '👟', 60, 400],
  ]),
  plan(selectionActivityIds.over, '亲子月', 1, onDays(-20, -2), [
    [3831, '玩具 20 元券', '🧸', 20, 100],
    [3832, '绘本 10 元券', '📚', 10, 60],
  ]),
]

export const selectionActivityById = (id: SentId) =>
  withId(selectionActivities, id) ?? refuse(404, '活动不存在', 404)

const choices: { memberId: number; activity: SelectionActivity }[] = []

export const hasChosenAll = (activity: SelectionActivity, member?: Member) =>
  choices.filter((choice) => choice.activity === activity && choice.memberId === member?.id).length >=
  activity.limit

export function claimInSelection(member: Member, activityId: SentId, ruleId: number) {
  const activity = selectionActivityById(activityId)
  if (!withId(activity.rules, ruleId)) refuse(17010, '该券不在本活动中')
  if (!isRunning(activity)) refuse(17011, phaseOf(activity) === 'coming' ? '活动还没开始' : '活动已结束')
  if (hasChosenAll(activity, member)) refuse(17012, '已达到本活动的领取上限')
  const received = claimCoupon(member, ruleId)
  choices.push({ memberId: member.id, activity })
  return received
}
