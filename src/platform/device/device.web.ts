import Constants from 'expo-constants'

import { phonePlatform } from '../phonePlatform'

/** The phone that the web build stands for. */
export const device = {
  brand: 'Web',
  model: 'Web',
  systemVersion: phonePlatform === 'ios' ? '18.0' : '15',
  appVersion: Constants.expoConfig?.version ?? '',
}
