import { memberIds } from '../../member/memberIds'
import { merchantById } from '../../merchants/records/merchants'
import { authorOf } from './authors'

/** Creators who write for a shop without advising in it. */
const patrons: Record<number, number> = { [memberIds.linXia]: 103, [memberIds.creator]: 102 }

/** The merchant that a member belongs to. Who has one sees the creators' pages. */
export function merchantOfAuthor(memberId: number) {
  const merchantId = authorOf(memberId).guide?.merchantId ?? patrons[memberId]
  return merchantId ? merchantById(merchantId) : undefined
}
