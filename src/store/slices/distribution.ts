import { defineSlice, merges } from '../slice'

interface State {
  /** Commission is withdrawn through the card acquirer. */
  isSupportChinaums: boolean
}

const initial: State = { isSupportChinaums: false }

export const DISTRIBUTION_SAVE = 'distribution/save'

export const distribution = defineSlice(initial, { [DISTRIBUTION_SAVE]: merges })
