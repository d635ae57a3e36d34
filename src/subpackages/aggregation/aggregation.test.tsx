import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { AppNavigator } from '@/platform/navigation/AppNavigator'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { navigateBack, navigateTo } from '@/platform/navigation/router'
import { OverlayHost } from '@/platform/overlays/overlay'
import { getFrontPageById, getFrontPageByType } from '@/services/mall/page'
import { changeSubsite } from '@/session/mall/subsite'
import { SUBSITE_SAVE, SUBSITE_SAVE_LIST } from '@/store/slices/subsite'
import { dispatch, getState, store } from '@/store/store'

import AggregationPage from '.'

const subsites = [1, 2, 3].map((id) => ({ id, subsiteName: `${id}号店` }))
jest.mock('@/services/mall/page', () => ({
  getFrontPageById: jest.fn(),
  getFrontPageByType: jest.fn(),
  getPageSubsites: async () => ({ data: [{ id: 1 }, { id: 2 }] }),
}))
jest.mock('@/services/member/memberCardLevel', () => ({}))
jest.mock('@/session/mall/firstSubsite', () => ({
  getSubsiteInitStatus: () => true,
  forbbidenInitWithClosestSubsite: jest.fn(),
}))

const record = (...children: object[]) => {
  const tree = { type: 'root', key: 'root', props: { children } }
  return { data: { name: '', config: JSON.stringify({ body: { tree } }) } } as never
}
const text = (content: string) => ({ type: 'text', key: 'text', props: { content } })
const aggregation = {
  type: 'aggregation',
  key: 'aggregation',
  props: {
    entities: [
      { title: '西湖店', pageType: { params: { target: 'storePage' } }, subsite: { id: 1 } },
      { title: '滨江店', pageType: { params: { target: 'topic', id: 7 } }, subsite: { id: 2 } },
    ],
  },
}

const goToMall = (id: number) => act(async () => dispatch(changeSubsite(subsites[id - 1]!)))
const selectedTab = () => screen.getByRole('tab', { selected: true })

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  installAppConfig({
    pages: {
      'pages/home/index': { window: {}, load: async () => ({ default: () => null }) },
      'subpackages/aggregation/index': { window: {}, load: async () => ({ default: AggregationPage }) },
      'subpackages/other/index': { window: {}, load: async () => ({ default: () => null }) },
    },
    tabBar: { list: [{ pagePath: 'pages/home/index' }] },
    window: {},
  })
  dispatch({ type: SUBSITE_SAVE_LIST, payload: subsites })
  dispatch({ type: SUBSITE_SAVE, payload: subsites[0]! })
  jest
    .mocked(getFrontPageByType)
    .mockReset()
    .mockResolvedValue(record(text('一号店的首页')))
  jest.mocked(getFrontPageById).mockReset()
  jest
    .mocked(getFrontPageById)
    .mockImplementation(async ({ id }) => (id === 7 ? record(text('城市周末')) : record(aggregation)))
})

async function open() {
  render(
    <Provider store={store}>
      <AppNavigator url="/subpackages/aggregation/index?id=5" />
      <OverlayHost />
    </Provider>,
  )
  await act(async () => {})
}

test('tab and mall go together, and each tab loads once', async () => {
  await open()
  expect(screen.getByText('一号店的首页')).toBeTruthy()

  await act(async () => fireEvent.press(screen.getByText('滨江店')))
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)))
  expect(getState().subsite.entity?.id).toBe(2)
  expect(selectedTab()).toHaveTextContent('滨江店')
  expect(screen.getByText('城市周末')).toBeTruthy()

  await goToMall(1)
  expect(selectedTab()).toHaveTextContent('西湖店')
  expect(getFrontPageByType).toHaveBeenCalledTimes(1)
  expect(getFrontPageById).toHaveBeenCalledTimes(2)
})

test('in a third mall, the member is offered the mall that the page was opened for', async () => {
  await open()
  await goToMall(3)
  expect(screen.getByText('当前页面不适用您所在门店')).toBeTruthy()
  await act(async () => fireEvent.press(screen.getByText('1号店')))
  expect(getState().subsite.entity?.id).toBe(1)
})

test('a page that could not be loaded is asked for again at the return', async () => {
  jest.mocked(getFrontPageById).mockRejectedValueOnce(new Error('offline'))
  await open()
  expect(screen.queryByRole('tab')).toBeNull()
  await act(() => navigateTo({ url: '/subpackages/other/index' }))
  await act(() => navigateBack())
  expect(screen.getByText('一号店的首页')).toBeTruthy()
})
