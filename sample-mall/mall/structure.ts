import { agreements } from '../member/agreement'
import { type Domain, refuse } from '../wire'

/** Texts that the back office edits, by the ids under which the app knows them. */
const structures: Record<string, object> = {
  20003: {
    children: agreements.map(({ id, name, content }) => ({
      id,
      name,
      sections: [{ name, content_or_text: content }],
    })),
  },
}

export const structure: Domain = (mall) => {
  mall.get('/api/structures/:id', (context) =>
    context.json(structures[context.req.param('id')] ?? refuse(404, '内容不存在', 404)),
  )
}
