import { ownerOf } from '../member/members'
import type { Domain } from '../wire'
import { balanceOf } from './records/ledger'

export const gold: Domain = (mall) => {
  mall.get('/NUBRA-MEMBER/front/gold_accounts/mine', (context) =>
    context.json({ balance: balanceOf(ownerOf(context), 'gold'), name: '枫叶币', expire_remark: '' }),
  )
}
