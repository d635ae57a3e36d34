import { defineSlice } from '../slice'
import type { subsite } from './subsite'

export type KeptSubsites = Partial<Record<string, ReturnType<typeof subsite>>>

const initial: KeptSubsites = {}

export const KEPT_SUBSITES_SAVE = 'keptSubsites/save'

/** What the pages below one that a link has opened for another mall go on seeing, by their keys. */
export const keptSubsites = defineSlice(initial, {
  [KEPT_SUBSITES_SAVE]: (_, payload: KeptSubsites) => payload,
})
