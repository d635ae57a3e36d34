import type { Button } from '../designer/blocks'
import { block } from '../designer/document'

/** Entries that belong together, four to a row on a white card. */
export const serviceCard = (name: string | undefined, entities: Button[]) =>
  block('memberService', { mode: 0, card: 0, showName: !!name, name, entities })
