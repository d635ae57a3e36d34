import AsyncStorage from '@react-native-async-storage/async-storage'

import { typedStorage } from './typedStorage'

const PREFIX = 'secure/'

/** A browser has no secure store: the session lies beside everything else. */
export const secureStorage = typedStorage({
  getItem: (key) => AsyncStorage.getItem(PREFIX + key),
  setItem: (key, text) => AsyncStorage.setItem(PREFIX + key, text),
  removeItem: (key) => AsyncStorage.removeItem(PREFIX + key),
  async clear() {
    const keys = await AsyncStorage.getAllKeys()
    await AsyncStorage.multiRemove(keys.filter((key) => key.startsWith(PREFIX)))
  },
})
