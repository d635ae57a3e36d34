import { deviceStorage } from './storage'

const KEY = 'device_id'

const newId = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) => byte.toString(16).padStart(2, '0')).join('')

/** A browser has no name of its own: it gets one at the first question. */
export async function getDeviceId() {
  const known = await deviceStorage.get(KEY)
  if (typeof known === 'string') return known
  const id = newId()
  await deviceStorage.set(KEY, id)
  return id
}
