import { act, render, screen } from '@testing-library/react-native'
import { AxiosError } from 'axios'
import { AppState } from 'react-native'
import { Provider } from 'react-redux'

import { navigateToNamed } from '@/links/navigateToNamed'
import { outsideApp } from '@/platform/appState'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { getBrowseActivityTargetPageInfo, postBrowseRecord } from '@/services/campaigns/browseActivity'
import { MEMBER_SAVE } from '@/store/slices/member'
import { dispatch, store } from '@/store/store'

import { BroweCountDownFixedButton } from './BroweCountDownFixedButton'
import { browseTaskManager } from './browseTask'

jest.mock('@/links/navigateToNamed', () => ({ navigateToNamed: jest.fn() }))
jest.mock('@/links/dispatcher', () => ({ OperatorType: {} }))
jest.mock('@/platform/navigation/PageHost')
jest.mock('@/services/campaigns/browseActivity')

const start = async () => (await browseTaskManager.startTask(801))()

let memberId = 0
const logInAnother = () =>
  act(() => void dispatch({ type: MEMBER_SAVE, payload: { id: ++memberId } as never }))
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
const leaveApp = (milliseconds: number) =>
  act(() => outsideApp(() => jest.advanceTimersByTimeAsync(milliseconds)))
const label = () => screen.queryByText(/后可领取/)?.props.children

// The phone layer has subscribed at its import.
const [, tellAppState] = jest.mocked(AppState.addEventListener).mock.calls[0]!

function page(merchantId?: string, isShown = true, goodsId?: number) {
  jest.mocked(useIsPageShown).mockReturnValue(isShown)
  return (
    <Provider store={store}>
      <BroweCountDownFixedButton merchantId={merchantId} goodsId={goodsId} />
    </Provider>
  )
}

beforeEach(async () => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  const data = {
    targetPageType: 'MERCHANT_HOME_PAGES',
    merchantId: 7,
    browseSeconds: 15,
    browseToken: 'token',
  }
  jest.mocked(getBrowseActivityTargetPageInfo).mockResolvedValue({ data } as never)
  jest.mocked(postBrowseRecord).mockResolvedValue({ data: { rewardPoint: 5 } } as never)
  logInAnother()
  await start()
})
afterEach(() => jest.useRealTimers())

test('only the time in sight of the page counts, and the stay is reported once', async () => {
  expect(jest.mocked(navigateToNamed).mock.calls.map(([, link]) => link)).toMatchObject([
    { target: 'merchant', merchantId: 7 },
  ])
  render(page())
  await wait(20_000)
  screen.rerender(page('7'))
  expect(label()).toBe('15s后可领取')
  await wait(5000)
  await leaveApp(60_000)
  screen.rerender(page('7', false))
  await leaveApp(1000)
  await wait(60_000)
  screen.rerender(page('7'))
  expect(label()).toBe('10s后可领取')
  await wait(9900)
  expect(postBrowseRecord).not.toHaveBeenCalled()
  await wait(30_000)
  expect(label()).toBeUndefined()
  expect(jest.mocked(postBrowseRecord).mock.calls).toEqual([['token']])
})

test("the merchant's goods are not the merchant's page", async () => {
  render(page('7', true, 31))
  await wait(20_000)
  expect(postBrowseRecord).not.toHaveBeenCalled()
})

test('the count rests under a call or the app switcher', async () => {
  render(page('7'))
  await wait(5000)
  act(() => tellAppState('inactive'))
  await wait(60_000)
  act(() => tellAppState('active'))
  expect(label()).toBe('10s后可领取')
})

test('a task that was left goes on later', async () => {
  render(page('7'))
  await wait(6000)
  screen.unmount()
  await wait(60_000)
  await start()
  render(page('7'))
  expect(label()).toBe('9s后可领取')
})

test('a stay whose report is lost is reported again, and need not be repeated', async () => {
  jest.mocked(postBrowseRecord).mockRejectedValueOnce(new AxiosError('Network Error'))
  render(page('7'))
  await wait(15_000)
  expect(postBrowseRecord).toHaveBeenCalledTimes(1)
  await wait(60_000)
  expect(jest.mocked(postBrowseRecord).mock.calls).toEqual([['token'], ['token']])
})

test("another merchant's page has no badge, and another member no task", async () => {
  render(page('8'))
  expect(label()).toBeUndefined()
  screen.rerender(page('7'))
  logInAnother()
  expect(label()).toBeUndefined()
  await wait(20_000)
  expect(postBrowseRecord).not.toHaveBeenCalled()
})
