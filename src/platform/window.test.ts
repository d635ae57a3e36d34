import { Dimensions, Platform } from 'react-native'

/** A fresh phone layer on a window of that size. */
function open(width: number, height: number, platform: 'ios' | 'android' = 'ios') {
  jest.resetModules()
  jest.replaceProperty(Platform, 'OS', platform)
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 })
  jest.doMock('react-native', () => ({ Dimensions, Platform, PixelRatio: { get: () => 2 } }))
  return require('./window') as typeof import('./window')
}

test.each([
  ['a phone', 375, 375, 0],
  ['a large phone', 430, 430, 0],
  ['a wide window', 1280, 390, 445],
  ['no window yet', 0, 390, 0],
])('%s', (_, windowWidth, width, left) => {
  const { getWindow, scaled } = open(windowWidth, 800)
  expect(getWindow()).toMatchObject({ width, left, height: 800 })
  expect(scaled(750)).toBe(width)
})

test.each([
  ['ios', { height: 800, fullHeight: 800, insets: { top: 40, bottom: 34, left: 0, right: 0 } }],
  ['android', { height: 766, fullHeight: 800, insets: { top: 40, bottom: 0, left: 0, right: 0 } }],
] as const)('%s: what the system bars leave', (platform, expected) => {
  const { getWindow, saveInsets } = open(375, 800, platform)
  saveInsets({ top: 40, bottom: 34, left: 0, right: 0 })
  expect(getWindow()).toMatchObject(expected)
})
