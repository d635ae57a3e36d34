import { type Answer, get, type Id } from '../client'

interface Section {
  name: string
  /** Rich text. */
  contentOrText: string
}

/** A text that the back office edits: an agreement, a rule, an instruction. */
export interface ContentStructure {
  sections?: Section[]
  children?: { id: number; name: string; sections?: Section[] }[]
}

export const getStructuresById = (id: Id): Answer<ContentStructure> => get('/api/structures/{id}', { id })

/** The questions and answers of the help centre. */
export const getStructuresHelpById = (id: Id): Answer<{ id: Id; name: string; content: string }[]> =>
  get('/api/structures/{id}/helps', { id })
