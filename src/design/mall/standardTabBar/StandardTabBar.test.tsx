import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { navigateToNamed } from '@/links/navigateToNamed'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { changeSubsiteByRouterId } from '@/session/mall/requestedSubsite'
import { Sensors } from '@/session/tracking/analytics'
import { THEME_SAVE } from '@/store/slices/theme'
import { dispatch, store } from '@/store/store'

import { isLinkToPage } from './isLinkToPage'
import StandardTabBar from './StandardTabBar'

jest.mock('@/links/navigateToNamed', () => ({ navigateToNamed: jest.fn() }))
jest.mock('@/session/mall/requestedSubsite', () => ({ changeSubsiteByRouterId: jest.fn() }))

const home = '/pages/home/index'
const topic = '/subpackages/topic/index'

beforeEach(() => {
  jest.clearAllMocks()
  installAppConfig({ pages: {}, tabBar: { list: [{ pagePath: 'pages/home/index' }] }, window: {} })
})

test.each([
  [{ target: 'storePage', isRetainPage: true }, home, { from: 'poster' }, true],
  [{ target: 'platformPage' }, home, {}, false],
  [{ target: 'unknown' }, home, {}, false],
  [{ target: 'topic', id: 1 }, topic, { id: '1', sensorsdataparams: '{}' }, true],
  [{ target: 'topic', id: 1 }, topic, { id: '2' }, false],
  [{ target: 'topic', id: 1 }, topic, { id: '1', name: '春' }, false],
])('the link %j on the page %s with %j is active: %s', (link, path, params, expected) => {
  expect(isLinkToPage(link, { path, params })).toBe(expected)
})

const item = (id: number, name: string, target: string, enabled = true) => ({
  id,
  name,
  enabled,
  icon: '',
  activeIcon: '',
  operator: { type: 'navigate', params: { target } },
})

async function tap(name: string, targetSubsiteId?: string) {
  render(
    <Provider store={store}>
      <StandardTabBar
        entities={[
          item(1, '首页', 'storePage'),
          item(2, '商城 ', 'platformPage'),
          item(3, '旧', 'cart', false),
        ]}
        path={home}
        targetSubsiteId={targetSubsiteId}
      />
    </Provider>,
  )
  expect(screen.getAllByRole('tab')).toHaveLength(2)
  await act(async () => fireEvent.press(screen.getByText(name)))
}

test('each tap is tracked, and only that on another item leads anywhere', async () => {
  const track = jest.spyOn(Sensors, 'track')
  await tap('首页')
  expect(navigateToNamed).not.toHaveBeenCalled()
  await tap('商城 ')
  expect(navigateToNamed).toHaveBeenCalledWith('navigate', { target: 'platformPage' })
  expect(track.mock.calls.map(([, properties]) => properties?.homepage_func_type)).toEqual([
    '“首页”底部导航',
    '“商城”底部导航',
  ])
})

test('the active item takes the colour of a theme that comes after it was drawn', async () => {
  await tap('首页')
  await act(async () => dispatch({ type: THEME_SAVE, payload: { color: { primary: '#123456' } } }))
  expect(screen.getByText('首页')).toHaveStyle({ color: '#123456' })
})

test('the bar of a page for one mall leads on in that mall, or not at all', async () => {
  await tap('商城 ', '2')
  expect(changeSubsiteByRouterId).toHaveBeenCalledWith('2')
  expect(navigateToNamed).toHaveBeenCalledTimes(1)

  jest.mocked(changeSubsiteByRouterId).mockRejectedValue(null)
  await tap('商城 ', '9')
  expect(navigateToNamed).toHaveBeenCalledTimes(1)
})
