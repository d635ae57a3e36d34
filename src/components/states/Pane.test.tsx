import { act, render } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'

import { PageContext } from '@/platform/navigation/PageHost'
import type { PageInstance } from '@/platform/navigation/pageStack'
import { store } from '@/store/store'

import { Swiper } from '../swiper/Swiper'
import '../swiper/SwiperTrack'
import { Pane } from './Pane'

const pageBelow = { key: 'below' } as PageInstance

test.each([
  ['in sight', true, null, true],
  ['in a pane that waits aside', false, null, false],
  ['on a page that is not on top', true, pageBelow, false],
])('whether a carousel turns %s', async (_, isSelected, page, turns) => {
  jest.useFakeTimers()
  const onChange = jest.fn()
  render(
    <Provider store={store}>
      <PageContext value={page}>
        <Pane name="first" isSelected={isSelected}>
          <Swiper autoplay interval={1000} style={{ width: 100, height: 100 }} onChange={onChange}>
            <Text>一</Text>
            <Text>二</Text>
          </Swiper>
        </Pane>
      </PageContext>
    </Provider>,
  )
  // What moves the pages comes some frames later.
  await act(() => jest.advanceTimersByTimeAsync(100))
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(onChange.mock.calls.length > 0).toBe(turns)
})
