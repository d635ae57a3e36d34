import { ownerOf } from '../member/members'
import type { Domain } from '../wire'
import { balanceOf } from './records/ledger'

export const points: Domain = (mall) => {
  mall.get('/NUBRA-MEMBER/front/point_accounts/mine/point_account', (context) =>
    context.json({ point_account_balance: balanceOf(ownerOf(context), 'points') }),
  )
}
