import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { store } from '@/store/store'

import { SmsCodeForm } from './SmsCodeForm'
import { useSmsSender } from './useSmsSender'

const request = jest.fn(async () => {})

function Form() {
  return <SmsCodeForm mobile="" sender={useSmsSender(request)} onConfirm={() => {}} />
}

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text))
  await wait(1000)
}

test('the next code can be sent a minute later, or as soon as the clock is put back', async () => {
  jest.useFakeTimers()
  render(
    <Provider store={store}>
      <Form />
    </Provider>,
  )
  await press('获取验证码')
  await press('已发送60秒')
  expect(request).toHaveBeenCalledTimes(1)
  await wait(60_000)
  await press('重新发送')
  expect(request).toHaveBeenCalledTimes(2)
  jest.setSystemTime(Date.now() - 60 * 60_000)
  await wait(1000)
  await press('重新发送')
  expect(request).toHaveBeenCalledTimes(3)
})
