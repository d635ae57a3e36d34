import { isRunning } from '../../clock'
import { countFrom } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { refuse } from '../../wire'
import { helpRules } from './helps'
import { type LotteryCodeActivity, lotteryCodeActivityById, lotteryCodeIds } from './lotteryCodeActivities'

/** How often each way earns a member a code in one activity. */
const allowance = { joining: 1, points: 2, share: 2, beingHelped: 3, helping: 1 }

export type Source = keyof typeof allowance

export interface LotteryCode {
  code: string
  activityId: number
  memberId: number
  source: Source
  /** It shows once the draw has been made. */
  wins?: boolean
  isRedeemed?: boolean
}

const codes: LotteryCode[] = []
const nextNumber = countFrom(1)

export const codesOf = (activityId: number, memberId: number) =>
  codes.filter((code) => code.activityId === activityId && code.memberId === memberId)

export const timesLeft = (activityId: number, memberId: number, source: Source) =>
  allowance[source] - codesOf(activityId, memberId).filter((code) => code.source === source).length

/** Nothing comes of a way that is used up. */
export function issueCode(
  activityId: number,
  memberId: number,
  source: Source,
  luck: Partial<LotteryCode> = {},
) {
  if (timesLeft(activityId, memberId, source) <= 0) return []
  const code = {
    code: `LF${100000 + ((nextNumber() * 738_193) % 900_000)}`,
    activityId,
    memberId,
    source,
    ...luck,
  }
  codes.push(code)
  return [code]
}

export function checkRunning(activity: LotteryCodeActivity) {
  if (!isRunning(activity)) refuse(400, Date.now() < activity.startsAt ? '活动未开始' : '活动已结束')
}

helpRules.LOTTERY_CODE = ({ activityId, sharerId, helperId }) => {
  checkRunning(lotteryCodeActivityById(activityId))
  issueCode(activityId, sharerId, 'beingHelped')
  issueCode(activityId, helperId, 'helping')
}

const { linXia, guBei } = memberIds
const { running, awaitingDraw, drawn, redeemed, lost, lapsed } = lotteryCodeIds

issueCode(running, guBei, 'joining')
for (const source of ['joining', 'share', 'share'] as const) issueCode(awaitingDraw, linXia, source)
issueCode(drawn, linXia, 'joining', { wins: true })
issueCode(drawn, linXia, 'share')
issueCode(drawn, linXia, 'share', { wins: true })
issueCode(redeemed, linXia, 'joining', { wins: true, isRedeemed: true })
issueCode(lost, linXia, 'joining')
issueCode(lapsed, linXia, 'joining', { wins: true })
