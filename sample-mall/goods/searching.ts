import type { Context } from 'hono'

import { subsites } from '../mall/subsite'

/** Every word of the search must stand in one of the texts, in whatever case. */
export function matches(keyword: string | undefined, ...texts: (string | null | undefined)[]) {
  const haystack = texts.join('\n').toLowerCase()
  return (keyword ?? '')
    .toLowerCase()
    .split(/\s+/)
    .every((word) => haystack.includes(word))
}

/** A search that names no mall is for all of them. */
export function searchedSubsiteIds(context: Context) {
  const named = Number(context.req.query('sub_site_id') || context.req.query('subsite_id'))
  return named ? [named] : subsites.map(({ id }) => id)
}
