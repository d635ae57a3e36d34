import Constants from 'expo-constants'

import { phonePlatform } from '../phonePlatform'

/** The phone that the web build stands for. */
export const device = {
  deviceName: '浏览器',
  systemName: phonePlatform === 'ios' ? 'iOS' : 'Android',
  brand: 'Web',
  model: 'Web',
  systemVersion: phonePlatform === 'ios' ? '18.0' : '15',
  appVersion: Constants.expoConfig?.version ?? '',
}
