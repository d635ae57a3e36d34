import { helpRules, helps, helpsFor } from '../../campaigns/records/helps'
import { onDays, phaseOf } from '../../clock'
import { type SentId, withId } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { memberById } from '../../member/members'
import { pictureOf } from '../../pictures/addresses'
import { refuse } from '../../wire'
import { grantChances } from './chances'
import { seedDraws } from './draws'
import { openBoxIds } from './gameIds'
import { addGame, type Game, prizes } from './games'

export interface OpenBox extends Game {
  /** So many helping friends earn so many chances. */
  steps: { friends: number; chances: number }[]
  /** Who has drawn in that game may not take part in this one. */
  excludedBy?: number
  /** It has no page configuration. */
  isThin?: boolean
}

const openBoxes: OpenBox[] = []

export const openBoxById = (id: SentId) => withId(openBoxes, id) ?? refuse(404, '活动不存在', 404)

export const helpCountOf = (box: Game, memberId: number) => helpsFor('OPEN_BOX', box.id, memberId).length

function rewardHelp(box: OpenBox, sharerId: number) {
  const step = box.steps.find(({ friends }) => friends === helpCountOf(box, sharerId) + 1)
  if (step) grantChances(box, sharerId, step.chances)
}

helpRules.OPEN_BOX = ({ activityId, sharerId }) => {
  const box = openBoxById(activityId)
  if (phaseOf(box) !== 'running') refuse(400, phaseOf(box) === 'over' ? '活动已结束' : '活动未开始')
  rewardHelp(box, sharerId)
}

const contents = [
  prizes.points(50),
  prizes.coupon('coffee', '☕'),
  prizes.nothing(),
  prizes.gift('澜枫广场十周年限定小熊玩偶与手写贺卡礼盒（含礼袋，颜色随机，到服务台领取）', '🧸'),
].map((prize) => ({ ...prize, picture: pictureOf('prizeSheet', { thing: prize.thing!, name: prize.name }) }))

function addOpenBox(id: number, name: string, more: Partial<OpenBox> = {}) {
  const box: OpenBox = addGame({
    id,
    kind: 'OPEN_BOX',
    name,
    prizes: contents,
    allowance: { free: 1, byPoints: 2, price: 200 },
    steps: [
      { friends: 3, chances: 1 },
      { friends: 5, chances: 2 },
      { friends: 10, chances: 3 },
    ],
    ...more,
  })
  openBoxes.push(box)
  return box
}

function seedHelps(box: OpenBox, sharerId: number, helperIds: number[]) {
  for (const helperId of helperIds) {
    rewardHelp(box, sharerId)
    helps.push({ kind: 'OPEN_BOX', activityId: box.id, sharerId, helperId })
  }
}

const running = addOpenBox(openBoxIds.running, '开盒有礼')
seedDraws(running, memberById(memberIds.linXia), 30)
seedHelps(running, memberIds.linXia, [11, 12, 13, 14])
seedHelps(running, memberIds.guBei, [11, 12])

addOpenBox(openBoxIds.coming, '新春开盒', onDays(5, 20))
addOpenBox(openBoxIds.ended, '中秋开盒', onDays(-30, -10))
addOpenBox(openBoxIds.soldOut, '爆款开盒', { isSoldOut: true, steps: [] })
addOpenBox(openBoxIds.excluded, '新客开盒', { excludedBy: running.id })
addOpenBox(openBoxIds.otherMall, '滨江开盒', { subsiteIds: [2] })
addOpenBox(openBoxIds.thin, '小礼盒', { isThin: true, steps: [], allowance: { free: 1 } })
