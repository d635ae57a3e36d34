type Amount = number | string | null | undefined

/** What a booking asks for, as the server wrote it, or nothing. Points go before money. */
export function describeDeposit(points: Amount, money: Amount) {
  if (points && Number(points) > 0) return `${points}积分`
  return money && Number(money) > 0 ? `￥${money}` : undefined
}
