import { defineSlice, saves } from '../slice'

interface State {
  rect: { width: number; height: number; left: number; top: number; right: number; bottom: number }
  ios: boolean
  state?: object
}

const initial: State = {
  rect: { width: 0, height: 0, left: 0, top: 0, right: 0, bottom: 0 },
  ios: false,
}

export const SYSTEM_INFO_SAVE = 'systeminfo/save'

export const systeminfo = defineSlice(initial, { [SYSTEM_INFO_SAVE]: saves('state') })
