import AsyncStorage from '@react-native-async-storage/async-storage'

import { deviceStorage } from './storage'

beforeEach(() => AsyncStorage.clear())

test('values come back as they were, and as copies', async () => {
  const value = { name: '林夏', malls: [1, 2], open: false }
  await deviceStorage.set('value', value)
  expect(await deviceStorage.get('value')).toEqual(value)
  expect(await deviceStorage.get('value')).not.toBe(value)
  await deviceStorage.set('value', undefined)
  expect(await deviceStorage.get('value')).toBeUndefined()
  await expect(deviceStorage.set('value', 1n)).rejects.toThrow('BigInt')
})

test('a read sees every earlier call that nobody waited for', async () => {
  await deviceStorage.set('theme', 'old')
  void deviceStorage.set('theme', 'new')
  expect(await deviceStorage.get('theme')).toBe('new')
  void deviceStorage.clear()
  expect(await deviceStorage.get('theme')).toBeUndefined()
  void deviceStorage.set('theme', 'later')
  expect(await deviceStorage.get('theme')).toBe('later')
  void deviceStorage.remove('theme')
  expect(await deviceStorage.get('theme')).toBeUndefined()
})

test('writes land in the order of the calls, however long each takes', async () => {
  const delays = [5, 30, 15]
  const setItem = jest.mocked(AsyncStorage.setItem)
  const write = setItem.getMockImplementation()
  setItem.mockImplementation(async (key, text) => {
    await new Promise((resolve) => setTimeout(resolve, delays.shift()))
    return write?.(key, text)
  })
  const writes = ['a', 'b', 'a'].map((value) => deviceStorage.set('key', value))
  await writes[0]
  // The first write has landed, but the last one, of the same value, has not.
  expect(await deviceStorage.get('key')).toBe('a')
  await writes[1]
  expect(await deviceStorage.get('key')).toBe('a')
  await Promise.all(writes)
  expect(await deviceStorage.get('key')).toBe('a')
  setItem.mockImplementation(write)
})

test('a write that fails stops none after it, and its value is known until the next', async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'))
  const failing = deviceStorage.set('key', 1)
  const next = deviceStorage.set('other', 2)
  await expect(failing).rejects.toThrow('full')
  await next
  expect(await deviceStorage.get('other')).toBe(2)
  expect(await deviceStorage.get('key')).toBe(1)
  await deviceStorage.set('key', 3)
  await AsyncStorage.clear()
  expect(await deviceStorage.get('key')).toBeUndefined()
})
