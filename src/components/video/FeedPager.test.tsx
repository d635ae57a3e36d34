import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'

import { FeedPager } from './FeedPager'

const feed = (items: string[]) => (
  <FeedPager
    items={items}
    initialIndex={1}
    renderItem={(item, { isCurrent }) => <Text>{isCurrent ? `${item} plays` : item}</Text>}
  />
)

const playing = () => screen.getByText(/ plays/).props.children

test('the one before the last plays on when that has gone, also once others follow', () => {
  const { rerender } = render(feed(['one', 'two']))
  fireEvent(screen.getByTestId('feed'), 'layout', { nativeEvent: { layout: { height: 800 } } })
  expect(playing()).toBe('two plays')
  rerender(feed(['one']))
  expect(playing()).toBe('one plays')
  rerender(feed(['one', 'three']))
  expect(playing()).toBe('one plays')
})
