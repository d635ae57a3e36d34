import { defineSlice, merges } from '../slice'

export type PopAd = Record<string, unknown>

interface State {
  popAds: PopAd[] | null
  initialized: boolean
  /** The advert that may show now, by place. */
  showAds: { home?: PopAd }
}

const initial: State = { popAds: null, initialized: false, showAds: {} }

export const POP_ADS_SAVE = 'popads/save'

export const popAds = defineSlice(initial, { [POP_ADS_SAVE]: merges })
