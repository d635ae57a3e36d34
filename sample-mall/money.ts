import Big from 'big.js'

/** Amounts are yuan. These keep them exact to the fen. */
export const sum = (amounts: number[]) =>
  amounts.reduce((total, amount) => total.plus(amount), new Big(0)).toNumber()

export const minus = (amount: number, ...parts: number[]) => new Big(amount).minus(sum(parts)).toNumber()

export const times = (amount: number, factor: number) => new Big(amount).times(factor).round(2).toNumber()
