import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import '@/platform/testing/patience'
import { PaymentMode } from '@/common/enums/payment'
import { pendingPromise, sleep } from '@/common/pure/promises'
import { AppNavigator } from '@/platform/navigation/AppNavigator'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { getCurrentPages, navigateTo } from '@/platform/navigation/router'
import { OverlayHost } from '@/platform/overlays/overlay'
import { hideToast } from '@/platform/overlays/toast'
import {
  getMaskMembersInfo,
  getMaskProfileMine,
  getProfile,
  memberLogout,
  putFrontMembersMine,
} from '@/services/member/memberAccount'
import { getPasswordModifiablePaymentModes } from '@/services/payment/payment'
import { logoutMember, saveMember } from '@/session/member/member'
import { clearProfile, saveProfile } from '@/session/member/profile'
import { dispatch, getState, store } from '@/store/store'

import MyProfile from '.'
import UserBasicInfo from './pages/user-basic-info'

jest.mock('@/services/member/memberAccount')
jest.mock('@/services/payment/payment')

const answer = (data?: unknown) => Promise.resolve({ data, status: 200 }) as never
const refusal = (message: string) =>
  Promise.reject(Object.assign(new Error(), { isAxiosError: true, response: { data: { message } } }))
const page = (component: React.ComponentType) => ({
  window: {},
  load: async () => ({ default: component }),
})

function logIn(id: number, nickName: string) {
  dispatch(saveMember({ id, userSession: `session ${id}` }))
  dispatch(saveProfile({ nickName }))
}

afterEach(() => act(hideToast))

beforeEach(async () => {
  jest.clearAllMocks()
  jest.spyOn(console, 'warn').mockImplementation()
  jest.mocked(getMaskProfileMine).mockImplementation(() => answer({ mobile: '138******01' }))
  jest
    .mocked(getPasswordModifiablePaymentModes)
    .mockImplementation(() => answer([{ paymentMode: PaymentMode.BalanceCard, name: '储值卡' }]))
  installAppConfig({
    pages: {
      'pages/member-center/index': page(() => null),
      'subpackages/my-profile/index': page(MyProfile),
      'subpackages/my-profile/pages/user-basic-info/index': page(UserBasicInfo),
    },
    tabBar: { list: [{ pagePath: 'pages/member-center/index' }] },
    window: {},
  })
  logIn(1, '林夏')
  render(
    <Provider store={store}>
      <AppNavigator url="/" />
      <OverlayHost />
    </Provider>,
  )
  await act(() => navigateTo({ url: '/subpackages/my-profile/index' }))
  await screen.findByText('138******01')
})

const top = () => getCurrentPages().at(-1)!.route

/** Two taps in quick succession are one. */
const untilNextTap = () => act(() => sleep(500))

test('a member whom the back end cannot log out stays logged in, and hears why', async () => {
  jest.mocked(memberLogout).mockImplementationOnce(() => refusal('系统繁忙'))
  fireEvent.press(screen.getByText('退出登录'))
  await screen.findByText('系统繁忙')
  expect(getState().member.entity?.id).toBe(1)
  expect(top()).toBe('subpackages/my-profile/index')

  await untilNextTap()
  jest.mocked(memberLogout).mockImplementationOnce(() => answer())
  fireEvent.press(screen.getByText('退出登录'))
  await act(async () => {})
  expect(getState()).toMatchObject({ member: { entity: null }, profile: { entity: null } })
  expect(top()).toBe('pages/member-center/index')
})

test('who logs in as somebody else sees nothing of the first member, even when the calls fail', async () => {
  screen.getByText('支付密码设置')
  const [late, arrive] = pendingPromise<never>()
  jest.mocked(getPasswordModifiablePaymentModes).mockImplementation(() => late)
  await act(async () => {
    dispatch(logoutMember())
    logIn(3, '陈可')
  })
  jest.mocked(getPasswordModifiablePaymentModes).mockImplementation(() => refusal('系统繁忙'))
  await act(async () => {
    dispatch(logoutMember())
    logIn(2, '周远')
  })
  await act(async () => arrive(await answer([{ paymentMode: PaymentMode.BalanceCard, name: '储值卡' }])))
  screen.getByText('周远')
  for (const text of ['林夏', '138******01', '支付密码设置']) expect(screen.queryByText(text)).toBeNull()
})

test('a member whose profile cannot be loaded can try again, or log out', async () => {
  jest.mocked(getProfile).mockImplementationOnce(() => refusal('系统繁忙'))
  await act(async () => void dispatch(clearProfile()))
  await screen.findByText('系统繁忙')
  screen.getByText('退出登录')
  jest.mocked(getProfile).mockImplementationOnce(() => answer({ nickName: '林夏' }))
  fireEvent.press(screen.getByText('重新加载'))
  expect(await screen.findByText('林夏')).toBeTruthy()
})

test('a nickname follows the rule, and one that is refused leaves the sheet open', async () => {
  fireEvent.press(screen.getByText('昵称'))
  const field = await screen.findByLabelText('昵称')
  const save = screen.getByRole('button', { name: '保存' })
  const allowed = ['夏', '夏 天', '夏天!', '夏天😀', '㐀㐀', '夏天', 'a_b-1', '夏'.repeat(20)].filter(
    (name) => {
      fireEvent.changeText(field, name)
      return !save.props.accessibilityState?.disabled
    },
  )
  expect(allowed).toEqual(['夏天', 'a_b-1', '夏'.repeat(20)])

  fireEvent.changeText(field, '夏天')
  jest.mocked(putFrontMembersMine).mockImplementationOnce(() => refusal('该昵称已被使用'))
  fireEvent.press(save)
  await screen.findByText('该昵称已被使用')
  await untilNextTap()
  jest.mocked(putFrontMembersMine).mockImplementationOnce(() => answer())
  fireEvent.press(save)
  await screen.findByText('夏天')
  await waitFor(() => expect(screen.queryByRole('button', { name: '保存' })).toBeNull())
  expect(putFrontMembersMine).toHaveBeenLastCalledWith({ nickName: '夏天' })
  expect(getState().member.entity).toMatchObject({ id: 1, nickName: '夏天' })
})

test('a name that could not be loaded does not count as never collected', async () => {
  jest.mocked(getMaskMembersInfo).mockImplementation(() => answer({}))
  jest.mocked(getProfile).mockImplementation(() => refusal('系统繁忙'))
  await act(async () => void dispatch(clearProfile()))
  await act(() => navigateTo({ url: '/subpackages/my-profile/pages/user-basic-info/index' }))
  await screen.findByText('重新加载')
  expect(screen.queryByText('未收集')).toBeNull()
  jest.mocked(getProfile).mockImplementation(() => answer({ nickName: '林夏' }))
  fireEvent.press(screen.getByText('重新加载'))
  await screen.findByText('林夏')
})
