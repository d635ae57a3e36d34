import AsyncStorage from '@react-native-async-storage/async-storage'

import { typedStorage } from './typedStorage'

/** Typed values that survive a restart. */
export const deviceStorage = typedStorage(AsyncStorage)

/** A text that is made at the first question, and stays the same until the storage is cleared. */
export async function getLastingText(key: string, make: () => string) {
  const known = await deviceStorage.get(key)
  if (typeof known === 'string') return known
  const text = make()
  await deviceStorage.set(key, text)
  return text
}
