import AsyncStorage from '@react-native-async-storage/async-storage'

import { typedStorage } from './typedStorage'

/** Typed values that survive a restart. */
export const deviceStorage = typedStorage(AsyncStorage)
