import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'

import { store } from '@/store/store'

import { late } from './late'

jest.mock('@/services/errorReporter')

test('a part whose file does not come offers another try, and then draws with its properties', async () => {
  const Greeting = ({ name }: { name: string }) => <Text>你好{name}</Text>
  const load = jest.fn(async () => Greeting).mockRejectedValueOnce(new Error('offline'))
  const Part = late(load)
  render(
    <Provider store={store}>
      <Part name="林夏" />
    </Provider>,
  )

  fireEvent.press(await screen.findByRole('button'))

  expect(await screen.findByText('你好林夏')).toBeTruthy()
  expect(load).toHaveBeenCalledTimes(2)
})
