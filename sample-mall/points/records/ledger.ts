import { ago, days, hours, type Moment } from '../../clock'
import { countFrom } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { minus, sum } from '../../money'
import { refuse } from '../../wire'

const accountNames = {
  points: '积分',
  parkingPoints: '停车积分',
  gold: '枫叶币',
  groupPoints: '集团积分',
  giftMoney: '礼金',
  storedValue: '储值卡余额',
}

export type Account = keyof typeof accountNames

/** The others are the same in every mall. */
const keptByMall: Account[] = ['points', 'parkingPoints']

export interface Owner {
  memberId: number
  subsiteId: number
}

export interface Entry extends Owner {
  id: number
  account: Account
  /** Below 0 for what was spent. */
  change: number
  reason?: string
  at: Moment
}

/** A balance is the sum of its entries, and is kept nowhere else. */
const entries: Entry[] = []
const nextId = countFrom(1)

/** The latest first. */
export const entriesOf = ({ memberId, subsiteId }: Owner, account: Account) =>
  entries
    .filter((entry) => entry.memberId === memberId && entry.account === account)
    .filter((entry) => !keptByMall.includes(account) || entry.subsiteId === subsiteId)
    .sort((one, other) => other.at - one.at || other.id - one.id)

export const balanceOf = (owner: Owner, account: Account) =>
  sum(entriesOf(owner, account).map(({ change }) => change))

export function credit(owner: Owner, account: Account, change: number, reason?: string, at = Date.now()) {
  const { memberId, subsiteId } = owner
  if (change) entries.push({ id: nextId(), memberId, subsiteId, account, change, reason, at })
}

/** For who must know before anything else is changed. */
export function checkBalance(owner: Owner, account: Account, amount: number) {
  if (!(amount >= 0)) refuse(16002, `${accountNames[account]}数量有误`)
  if (amount > balanceOf(owner, account)) refuse(16001, `${accountNames[account]}不足`)
}

export function debit(owner: Owner, account: Account, amount: number, reason: string) {
  checkBalance(owner, account, amount)
  credit(owner, account, -amount, reason)
}

type Row = [reason: string | undefined, change: number]

/** The rows in turn, one every five days, after a first entry that makes them add up to the balance. */
function seedAccount(owner: Owner, account: Account, balance: number, rows: Row[] = [], count = rows.length) {
  const history = Array.from({ length: count }, (_, index) => rows[index % rows.length]!)
  const first = minus(balance, ...history.map(([, change]) => change))
  credit(owner, account, first, '往期结转', ago(days(count * 5 + 1)))
  history.forEach(([reason, change], index) =>
    credit(owner, account, change, reason, ago(days(index * 5 + 1) + hours(index % 7))),
  )
}

const pointRows: Row[] = [
  ['每日签到', 10],
  ['澜屿咖啡消费', 68],
  ['停车抵扣', -200],
  ['花间集消费', 128],
  ['积分商城兑换', -300],
  ['NOVA 消费', 459],
]

const linXia = { memberId: memberIds.linXia, subsiteId: 1 }

credit(linXia, 'points', 5, '评价晒单', ago(days(3)))
credit(
  linXia,
  'points',
  88,
  '参加澜枫广场十周年庆典会员感恩回馈系列活动之春日花园市集现场打卡集章任务奖励',
  ago(days(8)),
)
seedAccount(linXia, 'points', 2680 - 5 - 88, pointRows, 45)
seedAccount({ ...linXia, subsiteId: 2 }, 'points', 650, pointRows, 6)
seedAccount(
  linXia,
  'parkingPoints',
  300,
  [
    ['消费赠送', 50],
    ['停车抵扣', -40],
  ],
  44,
)
seedAccount(
  linXia,
  'gold',
  128,
  [
    ['发布笔记', 10],
    ['兑换积分', -20],
    ['完成任务', 15],
  ],
  45,
)
seedAccount(
  linXia,
  'groupPoints',
  1500,
  [
    ['跨店消费', 120],
    ['兑换礼品', -80],
  ],
  44,
)
seedAccount(linXia, 'storedValue', 500, [
  ['储值卡充值', 200],
  ['澜屿咖啡消费', -76],
  ['花间集消费', -88.5],
])
seedAccount({ memberId: memberIds.guBei, subsiteId: 1 }, 'storedValue', 80)
seedAccount({ memberId: memberIds.guBei, subsiteId: 1 }, 'points', 360, pointRows, 2)
seedAccount({ memberId: memberIds.suXiaoman, subsiteId: 1 }, 'points', 120)
