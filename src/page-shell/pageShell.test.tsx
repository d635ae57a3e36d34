import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { StyleSheet, Text } from 'react-native'
import { Provider } from 'react-redux'

import { AppNavigator } from '@/platform/navigation/AppNavigator'
import { installAppConfig, type PageEntry, type PageWindow } from '@/platform/navigation/pageTable'
import { navigateBack, navigateTo } from '@/platform/navigation/router'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { setSubsiteListFailure } from '@/session/mall/subsiteListFailure'
import { setFields, track } from '@/session/tracking/tracker'
import { shareWeapp } from '@/session/wechatBridge'
import { MEMBER_SAVE } from '@/store/slices/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { TENANT_SAVE } from '@/store/slices/tenant'
import { dispatch, store } from '@/store/store'

import { CustomNavBar } from './CustomNavBar'
import { Disabled } from './disabled'
import { type PageHandlers, type ShareResult, usePageHandlers } from './pageHandlers'
import { getShareAppMessage, getShareTimeline } from './sharing'
import { withBasicConnect } from './withBasicConnect'
import { withBasicPage } from './withBasicPage'
import { withBasicTheme } from './withBasicTheme'

jest.mock('@/session/tracking/tracker', () => ({ setFields: jest.fn(), track: jest.fn() }))
jest.mock('@/session/wechatBridge', () => ({ shareWeapp: jest.fn() }))

/** A route keeps the page that it was first opened with. */
let route = ''
let opened = 0

/** Opens the page over an empty home page. */
async function open(
  page: ComponentType,
  query = '',
  window: PageWindow = { navigationBarTitleText: '详情' },
  needs?: Pick<PageEntry, 'needsSubsite'>,
) {
  route = `subpackages/detail-${++opened}/index`
  installAppConfig({
    pages: {
      'pages/home/index': {
        window: { navigationBarTitleText: '首页' },
        load: async () => ({ default: withBasicPage()(() => null) }),
      },
      [route]: { window, ...needs, load: async () => ({ default: page }) },
    },
    tabBar: { list: [{ pagePath: 'pages/home/index' }] },
    window: {},
  })
  render(
    <Provider store={store}>
      <AppNavigator />
    </Provider>,
  )
  await act(async () => {})
  jest.mocked(setFields).mockClear()
  jest.mocked(track).mockClear()
  await act(() => navigateTo({ url: `/${route}${query}` }))
}

const withHandlers = (handlers: PageHandlers) =>
  function Page() {
    usePageHandlers(handlers)
    return <Text>内容</Text>
  }

test('a visit is told to the tracker and to the page, whichever wrapper it has', async () => {
  const told: string[] = []
  const page = withHandlers({
    componentDidShow: () => told.push('show'),
    componentWillUnmount: () => told.push('unmount'),
  })
  await open(withBasicConnect(null, null)(page), '?id=7')
  expect(setFields).toHaveBeenCalledWith({
    page: {
      title: '详情',
      path: route,
      params: { id: '7' },
      prevTitle: '首页',
      prevPath: 'pages/home/index',
      prevParams: {},
    },
  })
  jest.mocked(track).mockClear()
  await act(() => navigateBack())
  expect(told).toEqual(['show', 'unmount'])
  expect(jest.mocked(track).mock.calls).toEqual([
    [
      {
        name: 'EI-IOS-PAGELEAVE',
        trigger: 'component.componentWillUnmount',
        data: expect.objectContaining({ pageStayDuration: expect.any(Number) }),
      },
    ],
  ])
})

test('a frame outside the connecting wrapper still tells the page of its end and of a pull', async () => {
  const handlers = { onReachBottom: jest.fn(), onPullDownRefresh: jest.fn() }
  const page = withBasicTheme()(withBasicConnect(null, null)(withHandlers(handlers)))
  await open(page, '', { enablePullDownRefresh: true })
  const { onReachBottom, onRefresh } = screen.UNSAFE_getAllByType(ScrollArea).at(-1)!.props
  onReachBottom()
  onRefresh()
  expect(handlers.onReachBottom).toHaveBeenCalledTimes(1)
  expect(handlers.onPullDownRefresh).toHaveBeenCalledTimes(1)
})

test('the bar has the colour of the window settings', async () => {
  await open(withBasicPage()(none), '', {
    navigationBarTitleText: '详情',
    navigationBarBackgroundColor: '#123456',
  })
  let view = screen.getByRole('heading').parent
  while (view && !StyleSheet.flatten(view.props.style)?.backgroundColor) view = view.parent
  expect(StyleSheet.flatten(view?.props.style).backgroundColor).toBe('#123456')
})

const bar = withBasicTheme({ navigatorBar: {} })
const own = () => <CustomNavBar title="自己的标题" />
const none = () => null

test.each<[string, ComponentType, PageWindow, string[]]>([
  ['the frame draws it', bar(none), {}, ['详情']],
  ['a page without a frame of its own gets one', none, {}, ['详情']],
  ['a page draws its own', own, {}, ['自己的标题']],
  ['the page draws its own in a frame that has one too', bar(own), {}, ['自己的标题']],
  ['the page has another head', withBasicTheme()(none), { navigationStyle: 'custom' }, []],
])('there is one navigation bar at most: %s', async (_, page, window, titles) => {
  await open(withBasicPage()(page), '', { navigationBarTitleText: '详情', ...window })
  expect(screen.queryAllByRole('heading').map((heading) => heading.props.children)).toEqual(titles)
})

test('a page that cannot be drawn says so under its bar, is reported, and is made anew at the next try', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const report = jest.spyOn(console, 'warn').mockImplementation()
  let isBroken = true
  const Page = () => {
    if (isBroken) throw new Error('broken')
    return <Text>商品</Text>
  }
  await open(withBasicPage()(Page))
  screen.getByLabelText('返回')
  expect(report).toHaveBeenCalledWith('REACT_ERROR', expect.objectContaining({ route, message: 'broken' }))

  isBroken = false
  fireEvent.press(screen.getByText('重新加载'))
  screen.getByText('商品')
})

test('a page that needs a mall waits for one, says why there is none, and is drawn as soon as there is one', async () => {
  const onRetry = jest.fn()
  await open(withBasicPage()(withHandlers({})), '', { navigationStyle: 'custom' }, { needsSubsite: true })
  expect(screen.queryByText('内容')).toBeNull()
  await act(() => setSubsiteListFailure({ onRetry }))
  screen.getByLabelText('返回')
  fireEvent.press(screen.getByText('重新加载'))
  expect(onRetry).toHaveBeenCalledTimes(1)
  await act(() => dispatch({ type: SUBSITE_SAVE, payload: { id: 3, subsiteName: '一店' } }))
  screen.getByText('内容')
  expect(screen.queryByText('加载失败')).toBeNull()
  await act(() => setSubsiteListFailure())
})

describe('a shared page', () => {
  beforeEach(() => {
    dispatch({ type: TENANT_SAVE, payload: { name: '广场', disableSupportPages: [] } as never })
    dispatch({ type: SUBSITE_SAVE, payload: { id: 3, subsiteName: '一店' } })
    dispatch({ type: MEMBER_SAVE, payload: { id: 9, userSession: 'secret' } })
  })

  const picture = 'https://mall.example/a.png'
  test.each<[string, string, ShareResult | undefined, ShareResult]>([
    ['says nothing', '', undefined, { path: '?subsiteId=3&userId=9', title: '广场' }],
    ['is open for another mall', '?subsiteId=5', undefined, { path: '?subsiteId=5&userId=9', title: '广场' }],
    ['gives no address', '', { title: '标题' }, { path: '?subsiteId=3&userId=9', title: '广场' }],
    [
      'gives an address',
      '?subsiteId=5',
      { path: '/pages/a/index?id=1', title: '', imageUrl: picture },
      { path: '/pages/a/index?id=1&subsiteId=3&userId=9', title: '广场', imageUrl: picture },
    ],
  ])('%s', async (_, query, answer, { path = '', ...expected }) => {
    await open(withBasicPage()(withHandlers({ onShareAppMessage: () => answer })), query)
    const address = path.startsWith('?') ? `/${route}${path}` : path
    expect(getShareAppMessage()).toEqual({ path: address, ...expected })
  })

  const shares = withHandlers({
    onShareAppMessage: () => ({ path: '/pages/a/index?id=1', title: '标题', imageUrl: picture }),
  })

  test('goes out from its title bar', async () => {
    await open(withBasicPage()(shares))
    await act(async () => fireEvent.press(screen.getByLabelText('分享')))
    const path = '/pages/a/index?id=1&subsiteId=3&userId=9'
    expect(shareWeapp).toHaveBeenCalledWith({ path, title: '标题', thumbImageUrl: picture })
  })

  test.each<[string, ComponentType]>([
    ['has no message of its own', withBasicPage()(withHandlers({}))],
    ['is not to be shared', withBasicPage([Disabled.Share])(shares)],
    [
      'has another control, or is private',
      withBasicPage()(withBasicTheme({ navigatorBar: { share: false } })(shares)),
    ],
  ])('has no control in its title bar if it %s', async (_, page) => {
    await open(page)
    expect(screen.queryByLabelText('分享')).toBeNull()
  })

  test('names who shares it now, and is left alone where sharing is switched off', async () => {
    await open(withBasicPage([Disabled.Share])(withHandlers({ onShareTimeline: () => ({ query: 'id=1' }) })))
    expect(getShareTimeline()).toEqual({ query: 'id=1&subsiteId=3&userId=9', title: '广场' })
    act(() => void dispatch({ type: MEMBER_SAVE, payload: { id: 10, userSession: 'secret' } }))
    expect(getShareTimeline()).toMatchObject({ query: 'id=1&subsiteId=3&userId=10' })
    expect(getShareAppMessage()).toBeUndefined()
  })
})
