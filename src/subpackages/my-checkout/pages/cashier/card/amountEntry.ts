import Big from 'big.js'

import { DELETE_KEY } from '../MyCheckoutKeyboard'

export interface AmountEntry {
  text: string
  /** How many characters stand before it. */
  cursor: number
  /** What "确定" hands over: until a key is taken, the amount that was chosen before. */
  amount: number
}

export const toTwoDecimals = (amount: number) => new Big(amount).toFixed(2)

/** A key that would make the entry no amount changes nothing. Too high an amount becomes the limit. */
export function pressKey(entry: AmountEntry, key: string, limit: number): AmountEntry {
  const isDelete = key === DELETE_KEY
  if (isDelete && entry.cursor === 0) return entry
  const before = entry.text.slice(0, entry.cursor)
  const head = isDelete ? before.slice(0, -1) : before + key
  const text = head + entry.text.slice(entry.cursor)
  if (!/^(\d+(\.\d{0,2})?)?$/.test(text)) return entry
  if (Number(text) <= limit) return { text, cursor: head.length, amount: Number(text) }
  const most = new Big(limit).toFixed(2, Big.roundDown)
  return { text: most, cursor: most.length, amount: Number(most) }
}
