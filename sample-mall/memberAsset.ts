import type { Domain } from './mall'
import { memberOf } from './members'

export const memberAsset: Domain = (mall) => {
  mall.get('/NUBRA-MEMBER/front/point_accounts/mine/point_amount', (context) =>
    context.json(memberOf(context).points),
  )
}
