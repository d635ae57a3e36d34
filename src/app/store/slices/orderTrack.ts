import { createSlice, saves } from '../slice'

interface State {
  entity: object | null
}

const initial: State = { entity: null }

export const ORDER_TRACK_SAVE = 'orderTrack/save'

/** The latest delivery, which the member centre shows. */
export const orderTrack = createSlice(initial, { [ORDER_TRACK_SAVE]: saves('entity') })
