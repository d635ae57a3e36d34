import type { Id } from '@/services/client'
import { getStructuresById } from '@/services/mall/structure'

export const articleIds = { rules: 202407001, taxNo: '202407002', instruction: '202407003' }

/** The rich text of an article's first section. */
export const readArticle = async (id: Id) =>
  (await getStructuresById(id)).data.sections?.[0]?.contentOrText ?? ''
