import AsyncStorage from '@react-native-async-storage/async-storage'
import type { SecureStoreOptions } from 'expo-secure-store'

import { secureStorage } from './secureStorage'
import { deviceStorage } from './storage'

const mockKeychain = new Map<string, string>()
let mockLostKeys: (string | undefined)[] = []

const mockEntry = (key: string, options?: SecureStoreOptions) => `${options?.keychainService}/${key}`
const mockEncryption = (options?: SecureStoreOptions) => {
  if (mockLostKeys.includes(options?.keychainService)) throw new Error('no encryption key')
}

jest.mock('expo-secure-store', () => ({
  async getItemAsync(key: string, options?: SecureStoreOptions) {
    const text = mockKeychain.get(mockEntry(key, options))
    if (text) mockEncryption(options)
    return text ?? null
  },
  async setItemAsync(key: string, text: string, options?: SecureStoreOptions) {
    if (!/^[\w.-]+$/.test(key)) throw new Error(`Invalid key ${key}`)
    if (new TextEncoder().encode(text).length > 2048) throw new Error('Value too large')
    mockEncryption(options)
    mockKeychain.set(mockEntry(key, options), text)
  },
  async deleteItemAsync(key: string, options?: SecureStoreOptions) {
    mockKeychain.delete(mockEntry(key, options))
  },
}))

const member = { userSession: '密'.repeat(3000), nickName: '林夏 🌸' }

afterEach(() => secureStorage.remove('member'))

test('a value longer than the system takes comes back whole, and goes without a trace', async () => {
  await secureStorage.set('member', member)
  await secureStorage.set('member', member)
  expect(await secureStorage.get('member')).toEqual(member)
  const entries = mockKeychain.size
  await secureStorage.set('member', member)
  expect(mockKeychain.size).toBe(entries)
  await secureStorage.remove('member')
  expect(mockKeychain.size).toBe(0)
})

test('a write that breaks off leaves the earlier value for the next start', async () => {
  await secureStorage.set('member', member)
  const entries = [...mockKeychain]
  mockLostKeys = [undefined, 'spare']
  await expect(secureStorage.set('member', { userSession: 'new' })).rejects.toThrow('no encryption key')
  mockLostKeys = []
  expect([...mockKeychain]).toEqual(entries)
})

test('a phone that has lost its encryption key keeps the next session', async () => {
  await secureStorage.set('member', { userSession: 'old' })
  mockLostKeys = [undefined]
  expect(await secureStorage.get('member')).toBeUndefined()
  await secureStorage.set('member', member)
  expect(await secureStorage.get('member')).toEqual(member)
  mockLostKeys = []
  expect(await secureStorage.get('member')).toEqual(member)
})

test('the session of an earlier installation is not taken over', async () => {
  await secureStorage.set('member', member)
  await deviceStorage.clear()
  expect(await secureStorage.get('member')).toBeUndefined()
})

test('a session is kept, although what was stored before is damaged', async () => {
  await AsyncStorage.setItem('installation', '{"cut')
  mockKeychain.set(mockEntry('member'), '{"cut')
  await secureStorage.set('member', member)
  expect(await secureStorage.get('member')).toEqual(member)
})
