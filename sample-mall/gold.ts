import type { Domain } from './mall'
import { memberOf } from './members'

export const gold: Domain = (mall) => {
  mall.get('/NUBRA-MEMBER/front/gold_accounts/mine', (context) =>
    context.json({ balance: memberOf(context).gold, name: '枫叶币', expire_remark: '' }),
  )
}
