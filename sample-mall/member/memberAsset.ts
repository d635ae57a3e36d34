import { type Domain, paged } from '../wire'
import { memberOf } from './members'

export const memberAsset: Domain = (mall) => {
  mall.get('/NUBRA-MEMBER/front/point_accounts/mine/point_amount', (context) =>
    context.json(memberOf(context).points),
  )

  // Two shops that the member follows, and three things that the member keeps.
  mall.get('/WEB-API/front/member/favorite_merchants/count', (context) =>
    context.json(memberOf(context).purchases ? 2 : 0),
  )
  mall.get('/api/favorites/mine', (context) =>
    context.json({ ...paged(context, []), total_num: memberOf(context).purchases ? 3 : 0 }),
  )
}
