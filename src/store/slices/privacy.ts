import { defineSlice, saves } from '../slice'

interface State {
  opened: boolean
}

const initial: State = { opened: false }

export const PRIVACY_CHECKED = 'privacy/checked'

export const privacy = defineSlice(initial, { [PRIVACY_CHECKED]: saves('opened') })
