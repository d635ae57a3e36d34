import { render, screen } from '@testing-library/react-native'
import { Image } from 'expo-image'

import { ImagePlus } from '../pictures/ImagePlus'
import { LongList } from './LongList'

const draw = (likes: string) => (
  <LongList
    rows={['a', 'b']}
    keyOf={(id) => `note-${id}`}
    renderRow={(id) => <ImagePlus src={id === 'a' ? likes : 'cover.png'} />}
    header={<ImagePlus src="head.png" />}
  />
)
const keys = () => screen.UNSAFE_getAllByType(Image).map(({ props }) => props.recyclingKey)

test('a picture clears itself for the next row of its views, and not when only the picture changes', () => {
  render(draw('heart.png'))
  expect(keys()).toEqual([undefined, 'note-a', 'note-b'])
  screen.rerender(draw('full-heart.png'))
  expect(keys()).toEqual([undefined, 'note-a', 'note-b'])
})
