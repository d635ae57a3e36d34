import { countFrom } from '../../ids'
import { memberIds } from '../../member/memberIds'

export interface BankCard {
  id: number
  memberId: number
  bankName: string
  bankCardNo: string
}

export const nextCardId = countFrom(3201)

export const bankCards: BankCard[] = [
  { id: nextCardId(), memberId: memberIds.creator, bankName: '澜枫银行', bankCardNo: '6200000000000004' },
  {
    id: nextCardId(),
    memberId: memberIds.creator,
    bankName: '钱塘江农村商业银行股份有限公司滨江高新区支行',
    bankCardNo: '6200000000000008866',
  },
]

export const bankCardsOf = (memberId: number) => bankCards.filter((card) => card.memberId === memberId)
