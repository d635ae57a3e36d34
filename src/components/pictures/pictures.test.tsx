import { fireEvent, render, screen } from '@testing-library/react-native'
import { Image } from 'expo-image'
import { StyleSheet } from 'react-native'
import { Provider } from 'react-redux'

import { store } from '@/store/store'

import { Avatar } from './Avatar'
import { formatSrc } from './BackgroundImage'
import { type ImageMode, ImagePlus } from './ImagePlus'

const pictures = () => screen.UNSAFE_getAllByType(Image)
const load = (index: number) =>
  fireEvent(pictures()[index]!, 'load', { source: { width: 600, height: 400, url: '' } })

test.each<[ImageMode, object, object, object]>([
  ['widthFix', { width: 300 }, { height: 300 }, { width: 300, height: 200 }],
  ['widthFix', { width: 300, height: 120 }, { height: 120 }, { width: 300, height: 200 }],
  ['widthFix', { width: '100%' }, { aspectRatio: 1 }, { width: '100%', aspectRatio: 1.5 }],
  ['heightFix', { height: 100 }, { width: 100 }, { height: 100, width: 150 }],
  ['aspectFill', { width: 300, height: 120 }, { height: 120 }, { width: 300, height: 120 }],
])('a picture of 600 by 400 in mode %s with %j', (mode, style, before, after) => {
  render(<ImagePlus src={JSON.stringify([mode, style])} mode={mode} style={style} />)
  const styleNow = () => StyleSheet.flatten(pictures()[0]!.props.style)
  expect(styleNow()).toMatchObject(before)
  load(0)
  expect(styleNow()).toMatchObject(after)
})

test('an avatar shows the default picture until each of its own has loaded', () => {
  const avatar = (src: string) => (
    <Provider store={store}>
      <Avatar src={src} />
    </Provider>
  )
  const { rerender } = render(avatar('first'))
  expect(pictures()).toHaveLength(2)
  load(1)
  expect(pictures()).toHaveLength(1)
  rerender(avatar('second'))
  expect(pictures()).toHaveLength(2)
})

test.each([
  ['url(https://mall.example/a(1).png)', 'https://mall.example/a(1).png'],
  ['https://mall.example/a.png', 'https://mall.example/a.png'],
  ['url()', 'url()'],
])('the background %s', (text, address) => {
  expect(formatSrc(text)).toBe(address)
})
