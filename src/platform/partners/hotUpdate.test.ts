import { fetchUpdateAsync, reloadAsync } from 'expo-updates'
import { Linking } from 'react-native'

import { onAppForeground, outsideApp } from '../appState'
import { addBackHandler } from '../navigation/back'
import { untilFirstPage } from '../navigation/firstPage'
import { settlePages } from '../navigation/pageLife'
import { getCurrentPages } from '../navigation/pageStack'
import { installAppConfig } from '../navigation/pageTable'
import { syncHotUpdate } from './hotUpdate'

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: async () => ({ isAvailable: true }),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(async () => undefined),
}))
jest.mock('../navigation/pageStack')

const home = 'pages/home/index'

beforeEach(() => {
  jest.clearAllMocks()
  jest.useFakeTimers()
  installAppConfig({ pages: {}, tabBar: { list: [{ pagePath: home }] }, window: {} })
})
afterEach(() => jest.useRealTimers())

const fetched = (metadata: object) =>
  jest.mocked(fetchUpdateAsync).mockResolvedValue({ isNew: true, manifest: { metadata } } as never)

test('a new version waits until the member comes back to a tab page after a while', async () => {
  const startLink = jest.mocked(Linking.getInitialURL).mockResolvedValue(null)
  fetched({})
  await syncHotUpdate()
  async function comeBack(route: string, minutes: number) {
    jest.mocked(getCurrentPages).mockReturnValue([{ route }] as never)
    await outsideApp(async () => void jest.advanceTimersByTime(minutes * 60_000))
    await jest.advanceTimersByTimeAsync(0)
    return jest.mocked(reloadAsync).mock.calls.length
  }
  expect(await comeBack(home, 1)).toBe(0)
  expect(await comeBack('subpackages/feedback/index', 60)).toBe(0)
  // The link would be followed again.
  startLink.mockResolvedValueOnce('ovri://subpackages/topic/index?id=101')
  expect(await comeBack(home, 60)).toBe(0)
  // A link that has brought the member back opens its page a moment later.
  const stopFollowing = onAppForeground(async () => {
    await untilFirstPage()
    jest.mocked(getCurrentPages).mockReturnValue([{ route: 'subpackages/topic/index' }] as never)
  })
  expect(await comeBack(home, 60)).toBe(0)
  stopFollowing()
  expect(await comeBack(home, 6)).toBe(1)
})

test('a mandatory version starts at once, but not between a payment and its result', async () => {
  fetched({ mandatory: 'true' })
  const show = (...keys: string[]) => {
    jest.mocked(getCurrentPages).mockReturnValue(keys.map((key) => ({ key })) as never)
    settlePages()
    return jest.advanceTimersByTimeAsync(0)
  }
  await show('home', 'checkout')
  const stopHolding = addBackHandler(() => true)
  void syncHotUpdate()
  await show('home', 'result')
  stopHolding()
  expect(reloadAsync).not.toHaveBeenCalled()
  await show('home')
  expect(reloadAsync).toHaveBeenCalledTimes(1)

  // An advert lies over the home page.
  addBackHandler(() => true)
  await syncHotUpdate()
  expect(reloadAsync).toHaveBeenCalledTimes(2)
})
