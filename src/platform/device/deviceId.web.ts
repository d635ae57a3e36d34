import { getLastingText } from '../storage/storage'

const newId = Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) =>
  byte.toString(16).padStart(2, '0'),
).join('')

/** A browser has no name of its own: it gets one for good, or one for each visit if it refuses its storage. */
export const getDeviceId = () => getLastingText('device_id', () => newId).catch(() => newId)
