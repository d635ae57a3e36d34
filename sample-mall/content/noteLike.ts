import { memberOf } from '../member/members'
import type { Domain } from '../wire'
import { noteById, noteCollects, noteLikes } from './records/notes'
import { tellMember } from './tellMember'

const reactions = [
  ['like', noteLikes, 'LIKED'],
  ['collect', noteCollects, 'FAVORITES'],
] as const

export const noteLike: Domain = (mall) => {
  for (const [name, marks, type] of reactions)
    mall.on(['POST', 'DELETE'], `/SHOW/front/notes/:id/${name}`, (context) => {
      const senderId = memberOf(context).id
      const { id: noteId, authorId } = noteById(context.req.param('id'))
      if (context.req.method === 'DELETE') marks.remove(senderId, noteId)
      else if (marks.add(senderId, noteId)) tellMember({ type, memberId: authorId, senderId, noteId })
      return context.json({})
    })

  // The sample mall recommends the same notes whatever a member does.
  mall.post('/SHOW/front/behavior_records', (context) => context.json({}))
}
