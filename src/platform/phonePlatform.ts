import { Platform } from 'react-native'

export type PhonePlatform = 'android' | 'ios'

const standsFor: PhonePlatform = process.env.EXPO_PUBLIC_PHONE_PLATFORM === 'ios' ? 'ios' : 'android'

/** The phone system that the app runs on. The web build stands for one of them: Android unless its setting says "ios". */
export const phonePlatform: PhonePlatform =
  Platform.OS === 'ios' || Platform.OS === 'android' ? Platform.OS : standsFor

/** As people write it. */
export const systemName = phonePlatform === 'ios' ? 'iOS' : 'Android'
