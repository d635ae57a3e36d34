import { memberIds } from '../../member/memberIds'
import { minus, sum } from '../../money'
import { refuse } from '../../wire'

export interface StoredValueCard {
  memberId: number
  number: string
  balance: number
}

export const storedValueCards: StoredValueCard[] = [
  { memberId: memberIds.linXia, number: '9900000000000001', balance: 500 },
  { memberId: memberIds.guBei, number: '9900000000000002', balance: 80 },
]

export const storedValueCardOf = (memberId: number) =>
  storedValueCards.find((card) => card.memberId === memberId)

export function spendStoredValue(memberId: number, amount: number) {
  const card = storedValueCardOf(memberId)
  if (!card || amount > card.balance) refuse(18011, '储值卡余额不足')
  card.balance = minus(card.balance, amount)
}

export function refundStoredValue(memberId: number, amount: number) {
  const card = storedValueCardOf(memberId)
  if (card) card.balance = sum([card.balance, amount])
}
