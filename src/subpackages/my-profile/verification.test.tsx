import { act, fireEvent, screen } from '@testing-library/react-native'

import { configuredPage } from '@/links/webPage'
import { begunByMember } from '@/page-shell/BeginAt'
import { getCurrentPages, navigateTo, redirectTo } from '@/platform/navigation/router'
import {
  postFrontSms,
  postLoginVerifyCodeToken,
  postPayPassword,
  postVerifyCodeToken,
} from '@/services/member/accountSecurity'
import { getPictureCaptchaRule } from '@/services/member/captcha'
import { getMaskProfileMine } from '@/services/member/memberAccount'
import { MEMBER_SAVE } from '@/store/slices/member'
import { PASSWORD_MODIFIABLE_PAYMENT_MODE_SAVE, PROFILE_SAVE } from '@/store/slices/profile'
import { dispatch } from '@/store/store'
import { openHome } from '@/store/testing/openPage'

import LoginPasswordEditor from './pages/login-password-editor'
import PaymentPasswordEditor from './pages/payment-password-editor'
import SmsVerification from './pages/sms-verification'

jest.mock('@/services/member/accountSecurity')
jest.mock('@/services/member/captcha')
jest.mock('@/services/member/memberAccount')

const folder = 'subpackages/my-profile/pages'
const answer = (data?: unknown, status = 200) => Promise.resolve({ data, status }) as never

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  jest.spyOn(console, 'warn').mockImplementation()
  jest.mocked(getPictureCaptchaRule).mockImplementation(() => answer({ enabled: false }))
  jest.mocked(getMaskProfileMine).mockImplementation(() => answer({ mobile: '138******01' }))
  dispatch({ type: MEMBER_SAVE, payload: { id: 1, userSession: 'first' } })
  dispatch({ type: PROFILE_SAVE, payload: { mobile: '13800000001' } })
})
afterEach(() => jest.useRealTimers())

const wait = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

async function open(url: string, record?: unknown) {
  await openHome(() => null, {
    [`${folder}/close-account/index`]: () => null,
    [`${folder}/password-setting/index`]: () => null,
    [`${folder}/sms-verification/index`]: SmsVerification,
    [`${folder}/login-password-editor/index`]: LoginPasswordEditor,
    [`${folder}/payment-password-editor/index`]: PaymentPasswordEditor,
  })
  await wait()
  await act(() => navigateTo({ url: `/${folder}/${url}`, record }))
  await wait()
}

async function press(text: string) {
  fireEvent.press(screen.getByText(text))
  await wait()
}

async function type(label: string, text: string) {
  fireEvent.changeText(screen.getByLabelText(label), text)
  await wait()
}

const top = () => getCurrentPages().at(-1)!

test('a forgotten password is that of the number on the screen, whoever is logged in', async () => {
  jest.mocked(postFrontSms).mockImplementation(() => answer())
  jest.mocked(postLoginVerifyCodeToken).mockImplementation(() => answer({ token: 'proof' }))
  await open('sms-verification/index?type=resetLoginPassword&mobile=13911112222')
  await press('获取验证码')
  await press('确定')
  expect(postFrontSms).toHaveBeenCalledWith('13911112222', '')

  await type('短信验证码', '12345')
  await press('下一步')
  expect(postLoginVerifyCodeToken).not.toHaveBeenCalled()
  await type('短信验证码', '123456')
  await press('下一步')
  expect(postLoginVerifyCodeToken).toHaveBeenCalledWith({ code: '123456', number: '13911112222' })
  expect(top()).toMatchObject({
    route: `${folder}/login-password-editor/index`,
    params: { mobile: '13911112222', type: 'resetLoginPassword' },
    record: { token: 'proof' },
  })
  expect(JSON.stringify(top().params)).not.toContain('proof')
})

test('a payment password needs a code of the same session, and is set for all modes that share it', async () => {
  jest.mocked(postVerifyCodeToken).mockImplementationOnce(() => answer(undefined, 200))
  jest.mocked(postVerifyCodeToken).mockImplementation(() => answer(undefined, 201))
  jest.mocked(postPayPassword).mockImplementation(() => answer())
  dispatch({
    type: PASSWORD_MODIFIABLE_PAYMENT_MODE_SAVE,
    payload: [
      { paymentMode: 'GOLD', groupType: 'MEMBER_PASSWORD' },
      { paymentMode: 'BALANCE_COUPON_PAY', groupType: 'MEMBER_PASSWORD' },
      { paymentMode: 'BALANCE_CARD' },
    ] as never,
  })
  const choice = `${folder}/password-setting/index`
  await open('payment-password-editor/index?paymentMode=MEMBER_PASSWORD')
  expect(top().route).toBe(choice)
  const check = `${folder}/sms-verification/index`
  await act(() => redirectTo({ url: `/${check}?paymentMode=MEMBER_PASSWORD` }))
  await wait()
  expect(top().route).toBe(choice)
  const address = `/${check}?paymentMode=MEMBER_PASSWORD&paymentModeName=100%返现卡`
  await act(() => redirectTo(configuredPage(address)))
  await wait()

  await type('短信验证码', '123456')
  await press('下一步')
  expect(top().route).toBe(check)
  await wait(500)
  await press('下一步')
  expect(top().route).toBe(`${folder}/payment-password-editor/index`)

  await act(() => dispatch({ type: MEMBER_SAVE, payload: { id: 1, userSession: 'second' } }))
  await wait()
  expect(top().route).toBe(check)
  screen.getByText('100%返现卡设置支付密码')
  await type('短信验证码', '123456')
  await press('下一步')
  screen.getByText('100%返现卡设置支付密码')

  await type('设置支付密码', '234567')
  screen.getByText('密码不能是连续数字')
  await type('设置支付密码', '135790')
  await type('请再次输入密码', '135791')
  await press('重新输入')
  await type('设置支付密码', '135790')
  await type('请再次输入密码', '135790')
  expect(jest.mocked(postPayPassword).mock.calls).toEqual([
    [{ password: '135790' }, 'GOLD'],
    [{ password: '135790' }, 'BALANCE_COUPON_PAY'],
  ])
  expect(top().route).toBe('pages/home/index')
  screen.getByText('密码设置成功')
})

test('a code closes the account only of the member who has agreed to that', async () => {
  await open('sms-verification/index?type=logout', begunByMember())
  screen.getByText('获取验证码')
  await act(() => dispatch({ type: MEMBER_SAVE, payload: { id: 2, userSession: 'second' } }))
  await wait()
  expect(top().route).toBe(`${folder}/close-account/index`)
})

test('only the newest digit of a password can be read, and only for a second', async () => {
  await open('login-password-editor/index?type=loginPassword', { token: 'proof' })
  await type('创建登录密码', '11')
  screen.getByText('1', { includeHiddenElements: true })
  await type('创建登录密码', '11x')
  expect(screen.getByLabelText('创建登录密码').props.value).toBe('11')
  await wait(1000)
  expect(screen.getAllByText('*', { includeHiddenElements: true })).toHaveLength(2)
})
