import { Dimensions, Platform } from 'react-native'

import { getWindow, saveInsets, scaled } from './window'

const bars = { top: 40, right: 0, bottom: 34, left: 0 }

function resize(width: number, height = 800) {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 })
  saveInsets(bars)
}

test.each([
  ['a phone', 375, 375, 0],
  ['a large phone', 430, 430, 0],
  ['a wide window', 1280, 390, 445],
  ['no window yet', 0, 390, 0],
])('%s', (_, windowWidth, width, left) => {
  resize(windowWidth)
  expect(getWindow()).toMatchObject({ width, left })
  expect(scaled(750)).toBe(width)
})

test.each([
  ['ios', { height: 800, fullHeight: 800, insets: bars }],
  ['android', { height: 766, fullHeight: 800, insets: { ...bars, bottom: 0 } }],
] as const)('what the system bars leave on %s', (platform, expected) => {
  jest.replaceProperty(Platform, 'OS', platform)
  resize(375)
  expect(getWindow()).toMatchObject(expected)
})
