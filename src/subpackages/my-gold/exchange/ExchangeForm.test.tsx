import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { getAvailableSubsites } from '@/session/mall/availableSubsites'
import { store } from '@/store/store'

import { ExchangeForm } from './ExchangeForm'

jest.mock('@/services/errorReporter')
jest.mock('@/session/mall/availableSubsites')

test('malls that could not be loaded can be asked for again', async () => {
  const ask = jest.mocked(getAvailableSubsites).mockResolvedValueOnce([])
  ask.mockResolvedValueOnce([{ id: 1, subsiteName: '澜枫广场' }])
  render(
    <Provider store={store}>
      <ExchangeForm
        kinds={[{ label: '积分' }]}
        describe={jest.fn()}
        send={jest.fn()}
        logUrl=""
        onSettled={jest.fn()}
      />
    </Provider>,
  )
  await act(async () => {})
  expect(screen.queryByText('选择兑换门店')).toBeNull()
  await act(async () => void fireEvent.press(screen.getByText('重新加载')))
  expect(screen.queryByText('选择兑换门店')).not.toBeNull()
})
