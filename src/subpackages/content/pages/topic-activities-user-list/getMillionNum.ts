import Big from 'big.js'

export const getMillionNum = (count?: number | null) =>
  count && count > 9999 ? `${new Big(count).div(10_000).toFixed(2)} W` : String(count ?? '-')
