import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import '@/platform/testing/patience'
import { AppNavigator } from '@/platform/navigation/AppNavigator'
import { getBackParams } from '@/platform/navigation/backParams'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { getCurrentPages, navigateTo } from '@/platform/navigation/router'
import { OverlayHost } from '@/platform/overlays/overlay'
import * as account from '@/services/member/memberAccount'
import { saveMember } from '@/session/member/member'
import { dispatch, store } from '@/store/store'

import PersonalInfo from '.'

jest.mock('@/services/member/memberAccount')
jest.mock('@/services/payment/payment')
jest.mock('@/services/errorReporter')

const answer = (data?: unknown) => ({ data, status: 200 }) as never
const page = (component: React.ComponentType) => ({ window: {}, load: async () => ({ default: component }) })

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'warn').mockImplementation()
})
afterEach(async () => {
  await act(() => jest.runOnlyPendingTimersAsync())
  jest.useRealTimers()
  jest.clearAllMocks()
})

test.each([
  ['without a reward', {}, null],
  ['with a reward', {}, { point: 50, coupons: null }],
  ['with a reward whose claim failed at the last visit', { idCardName: '*晓' }, { point: 50, coupons: null }],
])('the product page that has asked for the real name is told, %s', async (_, known, reward) => {
  const items = [{ code: 'name', sequence: 1, used: true }]
  jest.mocked(account.getMaskMembersInfo).mockResolvedValue(answer(known))
  jest.mocked(account.getMemberProfileItems).mockResolvedValue(answer({ memberProfileItems: items }))
  jest.mocked(account.getImproveInformationRewardEligibility).mockResolvedValue(answer(true))
  jest.mocked(account.postImproveInformationMemberReward).mockResolvedValue(answer(reward))
  installAppConfig({
    pages: { 'pages/product/index': page(() => null), 'pages/editor/index': page(PersonalInfo) },
    tabBar: { list: [{ pagePath: 'pages/product/index' }] },
    window: {},
  })
  dispatch(saveMember({ id: 1, userSession: 'session' }))
  render(
    <Provider store={store}>
      <AppNavigator url="/" />
      <OverlayHost />
    </Provider>,
  )
  await waitFor(() => expect(getCurrentPages()).toHaveLength(1))
  expect(getBackParams()).toEqual({})
  await act(async () => void navigateTo({ url: '/pages/editor/index?goBack=productDetail' }))
  fireEvent.changeText(await screen.findByLabelText('姓名'), '周晓')
  fireEvent.press(await screen.findByRole('button', { name: '确定', disabled: false }))
  await act(() => jest.advanceTimersByTimeAsync(500))
  expect(screen.getByText('完善信息成功')).toBeOnTheScreen()
  expect(screen.queryByText('加载中')).toBeNull()
  expect(account.postMembersInfo).toHaveBeenCalledTimes('idCardName' in known ? 0 : 1)
  await act(() => jest.advanceTimersByTimeAsync(2500))
  if (reward) fireEvent.press(screen.getByLabelText('关闭'))

  await waitFor(() => expect(getCurrentPages()).toHaveLength(1))
  expect(getBackParams()).toEqual({ isreserveRecord: true })
})
