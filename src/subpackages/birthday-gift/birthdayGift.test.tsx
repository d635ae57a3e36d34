import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AxiosError } from 'axios'
import { Provider } from 'react-redux'

import { AppNavigator } from '@/platform/navigation/AppNavigator'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { getCurrentPages, navigateBack, navigateTo } from '@/platform/navigation/router'
import { OverlayHost } from '@/platform/overlays/overlay'
import { getMemberMineCertification } from '@/services/member/memberAccount'
import {
  getBirthdayCaringActivities,
  postReceiverontBirthdayCaringActivities,
} from '@/services/member/memberGift'
import { changeLoginStatus } from '@/session/login/loginStatus'
import { MEMBER_SAVE } from '@/store/slices/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch, store } from '@/store/store'

import BirthdayGiftPage from '.'

jest.mock('@/services/member/memberAccount')
jest.mock('@/services/member/memberGift')

const empty = async () => ({ default: () => null })
const refusal = (message?: string) => Object.assign(new AxiosError(), { response: { data: { message } } })
const topRoute = () => getCurrentPages().at(-1)?.route
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds))

async function openPage(birthday?: string) {
  // Of a member who has never told anything, the mall has no record.
  const data = birthday ? { certification: { birthday } } : null
  jest.mocked(getMemberMineCertification).mockResolvedValue({ data } as never)
  render(
    <Provider store={store}>
      <AppNavigator url="/" />
      <OverlayHost />
    </Provider>,
  )
  await act(async () => {})
  await act(() => navigateTo({ url: '/subpackages/birthday-gift/index' }))
  await act(async () => {})
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'warn').mockImplementation()
  dispatch({ type: SUBSITE_SAVE, payload: { id: 1, subsiteName: '一号店' } })
  dispatch({ type: MEMBER_SAVE, payload: { id: 7, userSession: '' } })
  changeLoginStatus(true)
  const page = { window: {}, load: empty }
  installAppConfig({
    pages: {
      'pages/home/index': page,
      'pages/member-center/index': page,
      'subpackages/my-profile/pages/my-profile-editor/index': page,
      'subpackages/birthday-gift/index': { window: {}, load: async () => ({ default: BirthdayGiftPage }) },
    },
    tabBar: { list: [{ pagePath: 'pages/home/index' }, { pagePath: 'pages/member-center/index' }] },
    window: {},
  })
})

test('a member without a birthday is sent to the profile once, and then back', async () => {
  await openPage()
  expect(screen.getByText('请完善会员信息')).toBeTruthy()
  await pass(500)
  expect(topRoute()).toBe('subpackages/my-profile/pages/my-profile-editor/index')
  await act(() => navigateBack())
  await act(async () => {})
  expect(topRoute()).toBe('pages/home/index')
})

test('who has gone elsewhere before being sent is sent after the return', async () => {
  await openPage()
  await act(() => navigateTo({ url: '/subpackages/my-profile/pages/my-profile-editor/index' }))
  await pass(500)
  expect(getCurrentPages()).toHaveLength(3)
  await act(() => navigateBack())
  await act(async () => {})
  expect(topRoute()).toBe('subpackages/birthday-gift/index')
  await pass(500)
  expect(topRoute()).toBe('subpackages/my-profile/pages/my-profile-editor/index')
})

test.each([
  ['会员生日礼活动不存在', '会员生日礼活动不存在', 'pages/home/index'],
  [undefined, '接口错误', 'subpackages/birthday-gift/index'],
])('a gift that is refused with %s', async (message, told, route) => {
  jest.mocked(getBirthdayCaringActivities).mockRejectedValue(refusal(message))
  await openPage('1996-05-20')
  expect(screen.getAllByText(told)).toBeTruthy()
  await pass(400)
  expect(topRoute()).toBe(route)
})

test('a refused claim tells why, and ends in the member centre', async () => {
  const gift = { id: 5, picture: { url: '' }, receive: true, received: false }
  jest.mocked(getBirthdayCaringActivities).mockResolvedValue({ data: [gift] } as never)
  jest.mocked(postReceiverontBirthdayCaringActivities).mockRejectedValue(refusal('已经领过'))
  await openPage('1996-05-20')
  await act(async () => void fireEvent.press(screen.getByText('领取')))
  expect(screen.getByText('已经领过')).toBeTruthy()
  await act(async () => fireEvent.press(screen.getByText('确认')))
  expect(topRoute()).toBe('pages/member-center/index')
})
