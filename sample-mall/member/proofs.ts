import { randomUUID } from 'node:crypto'

import { refuse } from '../wire'

/** Who has shown that a number is theirs, by what they were given for it. */
const proofs = new Map<string, string>()

export function proveNumber(mobile: string) {
  const proof = randomUUID()
  proofs.set(proof, mobile)
  return proof
}

export function checkProof(proof: string, mobile: string) {
  if (proofs.get(proof) !== mobile) refuse(13005, '验证已失效，请重新获取短信验证码')
}
