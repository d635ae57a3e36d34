import Big from 'big.js'

/** What speaks against withdrawing the typed amount, if anything. */
export function findAmountFault(typed: string, balance: string) {
  if (!typed) return '请输入提现金额'
  if (!/^\d+(\.\d{1,2})?$/.test(typed) || new Big(typed).eq(0)) return '请输入正确的提现金额'
  return new Big(typed).gt(balance) ? '提现金额超过可提现余额' : undefined
}
