import { type Domain, onTheWire } from '../wire'
import { authorOf } from './records/authors'

export const contentUser: Domain = (mall) => {
  mall.get('/SHOW/public/users/:memberId{[0-9]+}', (context) => {
    const { memberId, badge } = authorOf(Number(context.req.param('memberId')))
    return context.json(onTheWire({ memberId, identitySymbolUrl: badge }))
  })
}
