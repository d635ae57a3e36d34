import { device } from '@/platform/device/device'
import { phonePlatform } from '@/platform/phonePlatform'
import type { CommonSetting } from '@/store/slices/systemConfig'
import type { Theme } from '@/store/slices/theme'

import { type Answer, get, inQuiet, leftToCaller, type ServiceResponse } from '../client'

export interface AppVersion {
  /** There is an update. */
  forceUpdate: boolean | null
  /** The member cannot go on without it. */
  isForce: boolean | null
  description?: string | null
  iosDownloadUrl: string
  androidDownloadUrl: string
}

export const getSystemConfigCommonSetting = (): Answer<CommonSetting> =>
  get('/WEB-API/front/system_configs/common_setting', undefined, leftToCaller)

/** The theme as text. */
export interface ThemeStyle {
  config: string
}

/** The theme itself, not a response. */
export async function getThemeStyle(): Promise<Theme> {
  const { data }: ServiceResponse<ThemeStyle> = await get('/WEB-API/front/theme_style', undefined, inQuiet)
  return JSON.parse(data.config)
}

export const getAppVersion = (): Answer<AppVersion> =>
  get('/WEB-API/front/app_version', { os: phonePlatform, currentAppVersion: device.appVersion })
