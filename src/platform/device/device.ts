import Constants from 'expo-constants'
import * as Device from 'expo-device'
import { Platform } from 'react-native'

/** What the phone says about itself. */
export const device = {
  deviceName: Device.deviceName ?? '',
  // Some Android phones give a build's fingerprint as the name of their system.
  systemName: Platform.OS === 'ios' ? (Device.osName ?? 'iOS') : 'Android',
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  systemVersion: Device.osVersion ?? '',
  appVersion: Constants.expoConfig?.version ?? '',
}
