import { NativeModules, Platform } from 'react-native'

import { getPosition } from './geolocation'

jest.mock('expo-location', () => ({
  Accuracy: {},
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  // A phone without Google's services.
  getCurrentPositionAsync: () => new Promise(() => undefined),
}))

test('Android finds the phone without the services of Google', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const native = {
    addListener: jest.fn(),
    removeListeners: jest.fn(),
    setConfiguration: jest.fn(),
    getCurrentPosition: jest.fn((_, found) => found({ coords: { latitude: 30.2, longitude: 120.2 } })),
  }
  NativeModules.RNCGeolocation = native
  expect(await getPosition()).toEqual({ latitude: 30.2, longitude: 120.2 })
  expect(native.setConfiguration).toHaveBeenCalledWith(
    expect.objectContaining({ skipPermissionRequests: true }),
  )
  expect(native.getCurrentPosition.mock.calls[0]![0].maximumAge).toBeLessThan(300_000)
})
