import { randomUUID } from 'node:crypto'

import { refuse } from '../../wire'
import type { PaymentMode } from './paymentReceipts'

export type Proof = 'PASSWORD' | 'SMS'

/** What a member must give before the mall pays from what it keeps for them. */
export const proofs: Partial<Record<PaymentMode, Proof>> = {
  BALANCE_CARD: 'PASSWORD',
  BALANCE_COUPON_PAY: 'SMS',
}

const tokens = new Map<string, { memberId: number; proof: Proof }>()

export function issuePayToken(memberId: number, proof: Proof) {
  const token = randomUUID()
  tokens.set(token, { memberId, proof })
  return token
}

/** A token serves one payment. */
export function spendPayToken(memberId: number, mode: PaymentMode, token: string) {
  const issued = tokens.get(token)
  if (issued?.memberId !== memberId || issued.proof !== proofs[mode])
    refuse(18021, '支付验证已失效，请重新验证')
  tokens.delete(token)
}
