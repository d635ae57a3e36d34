import Big from 'big.js'

/** "¥12.50"; nothing for an amount that was not given. */
export const yuanText = (amount?: number | null) =>
  typeof amount === 'number' ? `¥${new Big(amount).toFixed(2)}` : undefined
