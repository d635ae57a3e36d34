import { PixelRatio } from 'react-native'

import { type PhonePlatform, phonePlatform, systemName } from '../phonePlatform'
import { getWindow } from '../window'
import { device } from './device'

export interface SystemInfo {
  platform: PhonePlatform
  /** The system's name and version, for example "Android 15". */
  system: string
  /** The system's version alone. */
  version: string
  brand: string
  model: string
  appVersion: string
  pixelRatio: number
  screenWidth: number
  screenHeight: number
  windowWidth: number
  windowHeight: number
  statusBarHeight: number
  /** The part of the screen that no system bar covers, in coordinates of the screen. */
  safeArea: { top: number; bottom: number; left: number; right: number; width: number; height: number }
}

/** The device and its window, as they are now. */
export function getSystemInfoSync(): SystemInfo {
  const { width, height, insets } = getWindow()
  const { top, right, bottom, left } = insets
  return {
    platform: phonePlatform,
    system: `${systemName} ${device.systemVersion}`,
    version: device.systemVersion,
    brand: device.brand,
    model: device.model,
    appVersion: device.appVersion,
    pixelRatio: PixelRatio.get(),
    screenWidth: width,
    screenHeight: height,
    windowWidth: width,
    windowHeight: height,
    statusBarHeight: top,
    safeArea: {
      top,
      bottom: height - bottom,
      left,
      right: width - right,
      width: width - left - right,
      height: height - top - bottom,
    },
  }
}
