import Big from 'big.js'

import { AccountTransLogType } from '@/common/enums/member'
import type { AccountTransaction } from '@/services/points/points'

/** "+12.5" for what came in, "-3" for all else, whichever sign the back end has given it. */
export function describeLogAmount({ transAmount, transType }: AccountTransaction) {
  const amount = Big(transAmount ?? 0)
    .round(2)
    .toNumber()
  if (transType === AccountTransLogType.In) return `+${amount}`
  return amount < 0 ? String(amount) : `-${amount}`
}
