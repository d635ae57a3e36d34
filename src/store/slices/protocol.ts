import { defineSlice } from '../slice'

/** One element of a page that the operator designed. */
export interface ProtocolNode<Props = Record<string, unknown>> {
  type: string
  key: string
  props?: Props & { children?: ProtocolNode[]; show?: boolean }
}

/** The tree of each designed page, by the page's path. */
type Trees = Record<string, ProtocolNode | null>

interface State {
  entity: Trees
}

const initial: State = { entity: {} }

export const PROTOCOL_SAVE = 'protocol/save'

export const protocol = defineSlice(initial, {
  [PROTOCOL_SAVE]: (state, trees: Trees) => ({ entity: { ...state.entity, ...trees } }),
})
