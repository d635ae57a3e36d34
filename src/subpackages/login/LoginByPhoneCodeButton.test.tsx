import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Provider } from 'react-redux'

import { OverlayHost } from '@/platform/overlays/overlay'
import { getPictureCaptchaRule, postCodeVerify, postPictureCaptcha } from '@/services/member/captcha'
import { store } from '@/store/store'

import { LoginByPhoneCodeButton } from './LoginByPhoneCodeButton'

jest.mock('@/services/member/captcha')

const answered = <Data,>(data: Data) => ({ data }) as never
const onCanSend = jest.fn(async () => true)
const button = createRef<{ reset: () => void }>()

async function open({ enabled = false, clickable = true } = {}) {
  jest.mocked(getPictureCaptchaRule).mockResolvedValue(answered({ enabled }))
  jest.mocked(postPictureCaptcha).mockResolvedValue(answered({ type: 'image/png', base64: 'AAAA' }))
  render(
    <Provider store={store}>
      <LoginByPhoneCodeButton ref={button} clickable={clickable} onCanSend={onCanSend} />
      <OverlayHost />
    </Provider>,
  )
  await wait(0)
}

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text))
  await wait(0)
}

beforeEach(() => {
  jest.useFakeTimers()
  onCanSend.mockClear()
})
afterEach(() => jest.useRealTimers())

test('a code is sent at once, and the next one a minute later', async () => {
  await open()
  await press('获取验证码')
  await press('获取验证码')
  expect(onCanSend.mock.calls).toEqual([['']])
  await wait(1000)
  await wait(2000)
  await press('已发送57秒')
  expect(screen.queryByText('手机号格式错误')).toBeNull()
  await wait(56_000)
  screen.getByText('已发送1秒')
  await wait(1000)
  await press('获取验证码')
  expect(onCanSend).toHaveBeenCalledTimes(2)
})

test('a clock that is put back does not hold back the next code', async () => {
  await open()
  await press('获取验证码')
  await wait(3000)
  jest.setSystemTime(Date.now() - 60 * 60_000)
  await wait(1000)
  await press('获取验证码')
  expect(onCanSend).toHaveBeenCalledTimes(2)
})

test('a reset ends the count-down', async () => {
  await open()
  await press('获取验证码')
  await wait(3000)
  act(() => button.current?.reset())
  await wait(3000)
  await press('获取验证码')
  expect(onCanSend).toHaveBeenCalledTimes(2)
})

test('a number that can get no code gets none', async () => {
  await open({ clickable: false })
  await press('获取验证码')
  screen.getByText('手机号格式错误')
  expect(onCanSend).not.toHaveBeenCalled()
})

test('where the back end wants it, a captcha is read before the code is sent', async () => {
  await open({ enabled: true })
  await press('获取验证码')
  const field = screen.getByPlaceholderText('请输入验证码')
  jest.mocked(postCodeVerify).mockResolvedValueOnce(answered(false))
  fireEvent.changeText(field, 'k7pa')
  await press('确认')
  screen.getByText('验证码错误，请重试')

  jest.mocked(postCodeVerify).mockResolvedValueOnce(answered(true))
  fireEvent.changeText(field, 'k7pb')
  expect(screen.queryByText('验证码错误，请重试')).toBeNull()
  await wait(500)
  await press('确认')
  expect(onCanSend.mock.calls).toEqual([['k7pb']])
  await wait(500)
  expect(screen.queryByPlaceholderText('请输入验证码')).toBeNull()
})
