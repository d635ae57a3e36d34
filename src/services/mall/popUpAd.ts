import { type Answer, getList } from '../client'

/** A link as the operator's older forms save it. */
export interface OldLink {
  linkType: string
  linkParams?: Record<string, unknown>
}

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
  pictures?: { url: string; link?: OldLink }[]
}

export const getPopUpAds = (isPlatform: boolean): Answer<PopUpAd[]> =>
  getList('/WEB-API/front/pop_up_ads', {
    applicableChannels: 'NEW_CLIENT',
    scope: isPlatform ? 'PLATFORM' : 'SUBSITE',
  })
