import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'

import { OverlayHost } from '@/platform/overlays/overlay'
import { store } from '@/store/store'

import { MonthPicker } from './MonthPicker'

jest.useFakeTimers()

test.each([
  [new Date(2024, 2, 9), new Date(2024, 0, 15)],
  [new Date(2023, 2, 9), new Date(2023, 10, 20)],
  [new Date(2023, 11, 9), new Date(2023, 11, 9)],
])('opened at %s, it gives a month within its bounds', async (value, expected) => {
  const onChange = jest.fn()
  render(
    <Provider store={store}>
      <MonthPicker
        value={value}
        start={new Date(2023, 10, 20)}
        end={new Date(2024, 0, 15)}
        onChange={onChange}
      >
        <Text>选择</Text>
      </MonthPicker>
      <OverlayHost />
    </Provider>,
  )
  fireEvent.press(screen.getByText('选择'))
  await act(async () => {})
  fireEvent.press(screen.getByText('确定'))
  expect(onChange).toHaveBeenCalledWith(expected)
  act(() => jest.runOnlyPendingTimers())
})
