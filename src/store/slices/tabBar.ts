import { defineSlice, saves } from '../slice'
import type { ProtocolNode } from './protocol'

interface State {
  entity: ProtocolNode | null | undefined
}

const initial: State = { entity: null }

export const SAVE_TAB_BAR = 'tabbar/save'

/** The tab bar that the operator designed. */
export const tabBar = defineSlice(initial, { [SAVE_TAB_BAR]: saves('entity') })
