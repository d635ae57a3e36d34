import { type Answer, get } from './client'

export interface PopUpAd {
  id: number
  type: string
  status: string
  /** How often it may show. */
  config: string
  /** The most times a day, where `config` limits them. */
  second?: number
  /** The pages of a mall on which it shows. */
  targetShowPage?: string[]
}

export const getPopUpAds = (isPlatform: boolean): Answer<PopUpAd[]> =>
  get('/WEB-API/front/pop_up_ads', {
    applicableChannels: 'NEW_CLIENT',
    scope: isPlatform ? 'PLATFORM' : 'SUBSITE',
  })
