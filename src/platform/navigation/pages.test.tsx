import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useEffect, useState } from 'react'
import { Text } from 'react-native'

import { AppNavigator } from './AppNavigator'
import { expectFirstPage, untilFirstPage } from './firstPage'
import { usePageEvents, usePageInstance } from './PageHost'
import { installAppConfig } from './pageTable'
import {
  getCurrentInstance,
  getCurrentPages,
  navigateBack,
  navigateTo,
  onAppRoute,
  redirectTo,
  reLaunch,
  switchTab,
} from './router'
import { pageUrl } from './url'
import { usePageQuery } from './usePageQuery'

let told: string[] = []

function Page() {
  const { route, params, record } = usePageInstance()
  const name = params.id ?? route.split('/')[1]
  useEffect(() => {
    if (params.timer) setTimeout(() => told.push('timer'))
  }, [params.timer])
  usePageEvents({
    show: () => told.push(`show ${name}`),
    hide: () => told.push(`hide ${name}`),
    unload: () => told.push(`unload ${name}`),
  })
  return <Text>{`${name} ${JSON.stringify(params)} ${JSON.stringify(record)}`}</Text>
}

function Block({ name }: { name: string }) {
  usePageEvents({ show: () => told.push(name) })
  return null
}

const keepAdd = jest.fn<void, [(name: string) => void]>()
const addBlock = (name: string) => act(() => keepAdd.mock.lastCall![0](name))

function Blocks() {
  const [names, setNames] = useState(['early'])
  keepAdd((name) => setNames([...names, name]))
  return names.map((name) => <Block key={name} name={name} />)
}

const Query = () => <Text testID="query">{JSON.stringify(usePageQuery())}</Text>

let isOnline = true
let isFit = true

function Fragile() {
  if (!isFit) throw new Error('unfit')
  return <Page />
}

beforeEach(async () => {
  const page = { window: {}, load: async () => ({ default: Page }) }
  const far = async () => {
    if (!isOnline) throw new Error('offline')
    return { default: Page }
  }
  installAppConfig({
    pages: {
      'pages/home/index': page,
      'pages/carts/index': page,
      'subpackages/detail/index': page,
      'subpackages/blocks/index': { window: {}, load: async () => ({ default: Blocks }) },
      'subpackages/query/index': { window: {}, load: async () => ({ default: Query }) },
      'subpackages/far/index': { window: {}, load: far },
      'subpackages/fragile/index': { window: {}, load: async () => ({ default: Fragile }) },
    },
    tabBar: { list: [{ pagePath: 'pages/home/index' }, { pagePath: 'pages/carts/index' }] },
    window: {},
  })
  render(<AppNavigator />)
  await act(async () => {})
  told = []
})

const paths = () => getCurrentPages().map(({ path, params }) => path + (params.id ?? ''))
const detail = '/subpackages/detail/index'

test('pages are told in order, and the route event comes between', async () => {
  const stop = onAppRoute(({ type, path, params }) => told.push(`${type} ${path} ${params.id ?? ''}`))
  await act(() => navigateTo({ url: `${detail}?id=1`, success: () => told.push('success') }))
  expect(told).toEqual(['hide home', `navigateTo ${detail} 1`, 'success', 'show 1'])

  told = []
  await act(() => navigateTo({ url: `${detail}?id=2` }))
  await act(() => redirectTo({ url: `${detail}?id=3` }))
  expect(told).toEqual([
    'hide 1',
    `navigateTo ${detail} 2`,
    'show 2',
    'unload 2',
    `redirectTo ${detail} 3`,
    'show 3',
  ])
  expect(paths()).toEqual(['/pages/home/index', `${detail}1`, `${detail}3`])

  told = []
  await act(() =>
    navigateBack({ success: () => told.push(`success ${getCurrentInstance().router?.params.id}`) }),
  )
  expect(told).toEqual(['unload 3', `navigateBack ${detail} 1`, 'show 1', 'success 1'])

  told = []
  await act(async () => getCurrentInstance().rnNavigationRef.goBack())
  expect(told).toEqual(['unload 1', 'navigateBack /pages/home/index ', 'show home'])
  stop()
})

test('the first show comes before what the page has put off while it mounted', async () => {
  await act(() => navigateTo({ url: `${detail}?id=1&timer=0` }))
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)))
  expect(told).toEqual(['hide home', 'show 1', 'timer'])
})

test('a tab page that is on top already takes new parameters, and nothing else is told', async () => {
  const stop = onAppRoute(({ type }) => told.push(type))
  await act(() => switchTab({ url: '/pages/home/index?id=5' }))
  expect(getCurrentInstance().router?.params).toEqual({ id: '5' })
  expect(told).toEqual([])
  stop()
})

test('tab pages stay, and other pages close, when the tab changes', async () => {
  await act(() => navigateTo({ url: `${detail}?id=1` }))
  told = []
  await act(() => switchTab({ url: '/pages/carts/index' }))
  expect(told).toEqual(['unload 1', 'show carts'])
  expect(paths()).toEqual(['/pages/carts/index'])
  await act(() => switchTab({ url: '/pages/home/index' }))
  expect(told.slice(2)).toEqual(['hide carts', 'show home'])

  told = []
  await act(() => reLaunch({ url: `${detail}?id=2` }))
  expect(paths()).toEqual([`${detail}2`])
  expect(told).toEqual(['unload carts', 'unload home', 'show 2'])
})

test('a listener that navigates is heard out before the next page gets its turn', async () => {
  const stop = onAppRoute(({ path, params }) => {
    told.push(`route ${params.id ?? path}`)
    if (params.id === '1') void redirectTo({ url: `${detail}?id=2` })
  })
  await act(() => navigateTo({ url: `${detail}?id=1` }))
  expect(told).toEqual(['hide home', 'route 1', 'route 2', 'show 2'])
  stop()
})

test('a page gets its query to the letter, and what was handed over in memory', async () => {
  const record = { onDone: () => {}, list: [1] }
  await act(() => navigateTo({ url: `${detail}?id=7&text=100%25中=文&empty=`, record }))
  expect(getCurrentInstance().router).toMatchObject({
    path: detail,
    params: { id: '7', text: '100%25中=文', empty: '' },
  })
  expect(getCurrentInstance().router?.record).toBe(record)
  expect(Object.isFrozen(record.list)).toBe(false)
})

test.each([
  ['an unknown page', () => navigateTo({ url: '/nowhere/index' }), 'There is no page /nowhere/index'],
  ['a tab page in the stack', () => navigateTo({ url: '/pages/home/index' }), 'is a tab page'],
  ['a page among the tabs', () => switchTab({ url: detail }), 'is not a tab page'],
  ['going back from the last page', () => navigateBack(), 'no page to go back to'],
])('%s is refused', async (_, navigate, message) => {
  jest.spyOn(console, 'warn').mockImplementation()
  await expect(navigate()).rejects.toThrow(message)
  expect(paths()).toEqual(['/pages/home/index'])
})

test('a page whose code cannot be fetched offers to try again, and shows then', async () => {
  isOnline = false
  expectFirstPage()
  void untilFirstPage()?.then(() => told.push('first page'))
  await act(() => navigateTo({ url: '/subpackages/far/index' }))
  expect(told).toEqual(['hide home'])
  isOnline = true
  fireEvent.press(screen.getByText('重新加载'))
  await act(async () => {})
  expect(told).toEqual(['hide home', 'show far', 'first page'])
})

test('a page that throws leaves the app standing, and offers to try again', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const report = jest.spyOn(console, 'warn').mockImplementation()
  isFit = false
  await act(() => navigateTo({ url: '/subpackages/fragile/index' }))
  expect(report).toHaveBeenCalledWith(new Error('unfit'))
  await act(() => navigateBack())
  screen.getByText(/^home/)

  await act(() => navigateTo({ url: '/subpackages/fragile/index' }))
  isFit = true
  fireEvent.press(screen.getByText('重新加载'))
  screen.getByText(/^fragile/)
})

test('each component hears once that its page shows, however late it comes', async () => {
  await act(() => navigateTo({ url: '/subpackages/blocks/index' }))
  addBlock('late')
  await act(() => navigateTo({ url: '/subpackages/query/index' }))
  addBlock('hidden')
  expect(told).toEqual(['hide home', 'early', 'late'])
  await act(() => navigateBack())
  expect(told).toEqual(['hide home', 'early', 'late', 'early', 'late', 'hidden'])
})

const query = '/subpackages/query/index'

test.each([
  [pageUrl(query, { name: 'H&M 100% 专场#1', id: 0, none: null }), { name: 'H&M 100% 专场#1', id: '0' }],
  [
    pageUrl(`${query}?tab=a%26b`, { url: 'https://a.example/?q=%26+=' }),
    { tab: 'a&b', url: 'https://a.example/?q=%26+=' },
  ],
  [pageUrl(query, { cut: '🎁🎁'.slice(0, 3) }), { cut: '🎁\uFFFD' }],
  [`${query}?name=100%`, { name: '100%' }],
])('the page at %s reads its values as they were sent', async (url, values) => {
  await act(() => navigateTo({ url }))
  expect(JSON.parse(screen.getByTestId('query').props.children)).toEqual(values)
})
