import { act, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { AppNavigator } from '@/platform/navigation/AppNavigator'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { navigateBack, navigateTo } from '@/platform/navigation/router'
import { getState, store } from '@/store/store'

import { useStoredTree } from './useStoredTree'

const trees = Object.fromEntries(['1', '2'].map((key) => [key, { type: 'root', key }]))
const route = '/subpackages/merchant/index'
const stored = () => getState().protocol.entity[route]

function Merchant() {
  useStoredTree(route, trees[usePageInstance().params.id ?? ''])
  return null
}

test('of two open pages of one route, the one that the member sees has its tree in the store', async () => {
  installAppConfig({
    pages: {
      'pages/home/index': { window: {}, load: async () => ({ default: () => null }) },
      'subpackages/merchant/index': { window: {}, load: async () => ({ default: Merchant }) },
    },
    tabBar: { list: [{ pagePath: 'pages/home/index' }] },
    window: {},
  })
  render(
    <Provider store={store}>
      <AppNavigator />
    </Provider>,
  )
  await act(() => navigateTo({ url: `${route}?id=1` }))
  await act(() => navigateTo({ url: `${route}?id=2` }))
  expect(stored()).toBe(trees[2])
  await act(() => navigateBack())
  expect(stored()).toBe(trees[1])
  await act(() => navigateBack())
  expect(stored()).toBeNull()
})
