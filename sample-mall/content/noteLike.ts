import { memberOf } from '../member/members'
import type { Domain } from '../wire'
import { noteById, noteLikes } from './records/notes'

export const noteLike: Domain = (mall) => {
  mall.on(['POST', 'DELETE'], '/SHOW/front/notes/:id/like', (context) => {
    const change = context.req.method === 'POST' ? noteLikes.add : noteLikes.remove
    change(memberOf(context).id, noteById(context.req.param('id')).id)
    return context.json({})
  })

  // The sample mall recommends the same notes whatever a member does.
  mall.post('/SHOW/front/behavior_records', (context) => context.json({}))
}
