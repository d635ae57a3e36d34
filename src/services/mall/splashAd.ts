import type {
  ImageSplashMode,
  SplashAdsTriggerMode,
  SplashContentType,
  SplashSkipPosition,
} from '@/common/enums/splash'

import { type Answer, get, inQuiet } from '../client'
import type { OldLink } from './popUpAd'

export interface SplashAd {
  id: number
  /** `times` is the number of shows a day. */
  triggerConfig?: { mode?: SplashAdsTriggerMode | null; times?: number | null } | null
  contentType: SplashContentType
  /** A `SplashConfig` as a JSON text. */
  config: string | null
}

export interface SplashConfig {
  /** Seconds until the advert closes by itself. With null it stays. */
  countdown?: number | null
  /** Where the skip button sits. */
  position?: SplashSkipPosition | null
  carousel?: ImageSplashMode | null
  /** Seconds for each picture of the carousel. */
  interval?: number | null
  pictureContent?: SplashPicture[] | null
  videoContent?: SplashFilm | null
}

export interface SplashPicture {
  picture?: { id?: number; path: string | null }[] | null
  config?: OldLink | null
}

export interface SplashFilm {
  video?: { path: string | null }[] | null
  config?: OldLink | null
}

/** What the operator shows at the start of the app, if anything. It must not keep the member waiting. */
export const getSplashAds = (): Answer<SplashAd | null> =>
  get('/WEB-API/public/splash_ads', undefined, { ...inQuiet, timeout: 3000 })
