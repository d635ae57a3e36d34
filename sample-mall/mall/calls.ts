import type { Domain } from '../wire'
import { miniProgramCode } from './miniProgramCode'
import { page } from './page'
import { popUpAd } from './popUpAd'
import { region } from './region'
import { setting } from './setting'
import { splashAd } from './splashAd'
import { structure } from './structure'
import { subsite } from './subsite'

export const mallCalls: Domain[] = [
  miniProgramCode,
  page,
  popUpAd,
  region,
  setting,
  splashAd,
  structure,
  subsite,
]
