import { memberOf } from '../member/members'
import type { Domain } from '../wire'

export const gold: Domain = (mall) => {
  mall.get('/NUBRA-MEMBER/front/gold_accounts/mine', (context) =>
    context.json({ balance: memberOf(context).gold, name: '枫叶币', expire_remark: '' }),
  )
}
