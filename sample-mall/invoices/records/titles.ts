import { countFrom, type SentId, withId } from '../../ids'
import { refuse } from '../../wire'
import type { Buyer } from './invoices'

export interface Title extends Buyer {
  id: number
  memberId: number
}

const nextId = countFrom(951)

export const titles: Title[] = []

export const addTitle = (memberId: number, buyer: Buyer) => titles.push({ ...buyer, id: nextId(), memberId })

export const titlesOf = (memberId: number) => titles.filter((title) => title.memberId === memberId)

export const titleOf = (memberId: number, id: SentId) =>
  withId(titlesOf(memberId), id) ?? refuse(404, '发票抬头不存在', 404)
