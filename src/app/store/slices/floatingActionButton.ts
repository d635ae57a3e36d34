import { createSlice, ownType, saves } from '../slice'

export type FloatingActionButton = Record<string, unknown>

interface State {
  entities: FloatingActionButton[]
}

const initial: State = { entities: [] }

export const FLOATING_ACTION_BUTTON_SAVE = ownType('floatingActionButton/save')

export const floatingActionButton = createSlice(initial, { [FLOATING_ACTION_BUTTON_SAVE]: saves('entities') })
