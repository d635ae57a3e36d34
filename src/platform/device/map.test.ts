import { Linking, Platform } from 'react-native'

import { openLocation } from './map'

const place = { latitude: 31.2, longitude: 121.4, name: 'H&M (1F)' }

afterEach(() => jest.restoreAllMocks())

test.each([
  ['ios', 'https://maps.apple.com/?ll=31.2,121.4&q=H%26M%20%281F%29'],
  ['android', 'geo:31.2,121.4?q=31.2,121.4(H%26M%20%281F%29)'],
] as const)('%s is given the place with its whole name', async (system, address) => {
  jest.replaceProperty(Platform, 'OS', system)
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  await openLocation(place)
  expect(open).toHaveBeenLastCalledWith(address)
})

test('a place that is none, and a phone without a map, are told', async () => {
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No Activity found'))
  await expect(openLocation({ ...place, latitude: NaN })).rejects.toThrow('位置信息无效')
  await expect(openLocation(place)).rejects.toThrow('未找到可用的地图应用')
})
