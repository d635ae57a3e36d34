import type {
  ImageSplashMode,
  SplashAdsTriggerMode,
  SplashContentType,
  SplashSkipPosition,
} from '@/common/enums/splash'

import { type Answer, get } from '../client'
import type { OldLink } from './popUpAd'

export interface SplashAd {
  id: number
  /** `times` is the number of shows a day. */
  triggerConfig: { mode: SplashAdsTriggerMode; times?: number }
  contentType: SplashContentType
  /** A `SplashConfig` as a JSON text. */
  config: string
}

export interface SplashConfig {
  /** Seconds until the advert closes by itself. With null it stays. */
  countdown?: number | null
  /** Where the skip button sits. */
  position?: SplashSkipPosition
  carousel?: ImageSplashMode
  /** Seconds for each picture of the carousel. */
  interval?: number
  pictureContent?: SplashPicture[]
  videoContent?: SplashFilm
}

export interface SplashPicture {
  picture: { id?: number; path: string }[]
  config?: OldLink
}

export interface SplashFilm {
  video: { path: string }[]
  config?: OldLink
}

/** What the operator shows at the start of the app, if anything. It must not keep the member waiting. */
export const getSplashAds = (): Answer<SplashAd | null> =>
  get('/WEB-API/public/splash_ads', undefined, { ignoreServiceError: true, timeout: 3000 })
