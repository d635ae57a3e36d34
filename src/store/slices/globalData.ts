import { defineSlice, saves } from '../slice'

/** What the app was opened with. */
export interface GlobalData {
  query?: Record<string, string>
}

interface State {
  entity: GlobalData
}

const initial: State = { entity: {} }

export const GLOBAL_DATA_SAVE = 'GlobalData/save'

export const globalData = defineSlice(initial, { [GLOBAL_DATA_SAVE]: saves('entity') })
