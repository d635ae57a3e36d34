import { type Answer, getList, getRecord, type Id } from '../client'

interface Section {
  name: string
  /** Rich text. */
  contentOrText: string | null
}

/** A text that the back office edits: an agreement, a rule, an instruction. */
export interface ContentStructure {
  sections?: Section[] | null
  children?: { id: number; name: string | null; sections?: Section[] | null }[] | null
}

export const getStructuresById = (id: Id): Answer<ContentStructure> =>
  getRecord('/api/structures/{id}', { id })

export interface HelpSection {
  id: Id
  /** The question. */
  name: string | null
  /** The answer, as rich text. */
  content?: string | null
}

/** The questions and answers of the help centre. */
export const getStructuresHelpById = (id: Id): Answer<HelpSection[]> =>
  getList('/api/structures/{id}/helps', { id })
