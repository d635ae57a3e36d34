import { merchantFollows } from '../merchants/records/follows'
import { balanceOf } from '../points/records/ledger'
import type { Domain } from '../wire'
import { memberOf, ownerOf } from './members'

export const memberAsset: Domain = (mall) => {
  mall.get('/NUBRA-MEMBER/front/point_accounts/mine/point_amount', (context) => {
    const owner = ownerOf(context)
    const subsiteId = Number(context.req.query('subsite_id')) || owner.subsiteId
    return context.json(balanceOf({ ...owner, subsiteId }, 'points'))
  })

  mall.get('/WEB-API/front/member/favorite_merchants/count', (context) =>
    context.json(merchantFollows.of(memberOf(context).id).length),
  )
}
