import { memberOf } from '../member/members'
import { type Domain, paged, refuse } from '../wire'
import { favourites } from './records/favourites'
import { goodsById, styleIdOf } from './records/goods'

export const favourite: Domain = (mall) => {
  mall.get('/api/favorites', (context) => {
    const styleId = Number(context.req.query('product_style_id'))
    const kept = favourites.of(memberOf(context).id).filter(({ id }) => styleIdOf(goodsById(id)) === styleId)
    return context.json(
      paged(
        context,
        kept.map(({ id }) => ({ goods_id: id })),
      ),
    )
  })

  mall.post('/api/favorites', async (context) => {
    const member = memberOf(context)
    const { id } = goodsById((await context.req.json()).goods_id)
    if (!favourites.add(member.id, id)) refuse(15020, '商品已收藏')
    return context.json({}, 201)
  })

  mall.delete('/api/favorites/:id', (context) => {
    const member = memberOf(context)
    // The same specification may be kept as the goods of another mall.
    const styleId = styleIdOf(goodsById(context.req.param('id')))
    for (const { id } of favourites.of(member.id))
      if (styleIdOf(goodsById(id)) === styleId) favourites.remove(member.id, id)
    return context.json({})
  })
}
