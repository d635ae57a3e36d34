import Constants from 'expo-constants'
import * as Device from 'expo-device'

/** What the phone says about itself. */
export const device = {
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  systemVersion: Device.osVersion ?? '',
  appVersion: Constants.expoConfig?.version ?? '',
}
