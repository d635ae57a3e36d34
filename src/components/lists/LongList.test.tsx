import { render, screen } from '@testing-library/react-native'
import { Image } from 'expo-image'
import { Text } from 'react-native'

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

test('a row that has slid to the next page leaves no gap', () => {
  render(
    <LongList
      rows={['a', 'b', 'b', 'c']}
      keyOf={(id) => id}
      renderRow={(id, place) => <Text testID="row">{`${place} ${id}`}</Text>}
    />,
  )
  expect(screen.getAllByTestId('row').map((row) => row.props.children)).toEqual(['0 a', '1 b', '2 c'])
})
