import { createSlice, merges } from '../slice'

interface State {
  /** Commission is withdrawn through the card acquirer. */
  isSupportChinaums: boolean
}

const initial: State = { isSupportChinaums: false }

export const DISTRIBUTION_SAVE = 'distribution/save'

export const distribution = createSlice(initial, { [DISTRIBUTION_SAVE]: merges })
