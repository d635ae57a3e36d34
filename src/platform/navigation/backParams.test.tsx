import { act, render } from '@testing-library/react-native'

import { eventCenter } from '../events'
import { AppNavigator } from './AppNavigator'
import { navigateBackIncludeHome, routeTo } from './appRouter'
import { backWithParams, getBackParams, refreshCurrPageData, tellPage } from './backParams'
import { pageEvent } from './pageStack'
import { installAppConfig } from './pageTable'
import { getCurrentPages, navigateTo } from './router'
import { useTellOpener } from './useTellOpener'

const detail = '/subpackages/detail/index'
const keepTeller = jest.fn()
function Detail() {
  keepTeller(useTellOpener())
  return null
}
const paths = () => getCurrentPages().map(({ path }) => path)

beforeEach(async () => {
  const page = { window: {}, load: async () => ({ default: () => null }) }
  const detailPage = { window: {}, load: async () => ({ default: Detail }) }
  installAppConfig({
    pages: { 'pages/home/index': page, 'pages/carts/index': page, 'subpackages/detail/index': detailPage },
    tabBar: { list: [{ pagePath: 'pages/home/index' }, { pagePath: 'pages/carts/index' }] },
    window: {},
  })
  render(<AppNavigator url="/" />)
  await act(async () => {})
})

test('a page leaves data for one below it, which finds it when it is on top again', async () => {
  await act(() => navigateTo({ url: detail }))
  await act(() => navigateTo({ url: detail }))
  expect(getBackParams()).toEqual({})

  backWithParams({ num: 2, data: { isRefresh: true }, isBack: false })
  await act(async () => backWithParams({ data: { isLogin: true, activeTab: 'TITLE' } }))
  expect(getBackParams()).toEqual({ isLogin: true, activeTab: 'TITLE' })
  refreshCurrPageData({ isLogin: false })
  expect(getBackParams()).toEqual({ isLogin: false, activeTab: 'TITLE' })

  expect(() => backWithParams({ num: 2, data: { isLogin: true } })).toThrow('no page 2 below')
  expect(paths()).toEqual(['/pages/home/index', detail])

  await act(async () => navigateBackIncludeHome())
  expect(getBackParams()).toEqual({ isRefresh: true })
  await act(() => navigateTo({ url: detail }))
  expect(getBackParams()).toEqual({})
})

test('word for a page waits until it shows, and is heard at once by one that shows already', async () => {
  const [home] = getCurrentPages()
  const heard = jest.fn()
  eventCenter.on(pageEvent(home!.key, 'told'), () => heard(getBackParams()))
  await act(() => navigateTo({ url: detail }))
  const [, closed] = getCurrentPages()
  tellPage(home!, { isRefresh: true })
  expect(heard).not.toHaveBeenCalled()

  await act(async () => navigateBackIncludeHome())
  expect(getBackParams()).toEqual({ isRefresh: true })
  tellPage(home!, { activeTab: 'TITLE' })
  tellPage(closed!, { isLogin: true })
  keepTeller.mock.lastCall[0]({ isWithdrawal: true })
  expect(heard.mock.calls).toEqual([
    [{ isRefresh: true, activeTab: 'TITLE' }],
    [{ isRefresh: true, activeTab: 'TITLE', isWithdrawal: true }],
  ])
})

test('a page of either kind opens, and Back from the first page leads home', async () => {
  await act(async () => routeTo({ url: `${detail}?id=1` }))
  await act(async () => routeTo({ url: 'pages/carts/index' }))
  expect(paths()).toEqual(['/pages/carts/index'])
  await act(async () => navigateBackIncludeHome())
  expect(paths()).toEqual(['/pages/home/index'])
})

test('a second tap opens no second page; after a while, or once the page is closed, a tap does', async () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(5000)
  const tap = () => act(async () => routeTo({ url: `${detail}?id=1` }))
  await tap()
  await tap()
  expect(paths()).toEqual(['/pages/home/index', detail])
  await act(async () => navigateBackIncludeHome())
  await tap()
  now.mockReturnValue(6000)
  await tap()
  expect(paths()).toEqual(['/pages/home/index', detail, detail])
  now.mockRestore()
})
