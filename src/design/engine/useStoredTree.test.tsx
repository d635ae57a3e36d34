import { act } from '@testing-library/react-native'

import { usePageInstance } from '@/platform/navigation/PageHost'
import { navigateBack, navigateTo } from '@/platform/navigation/router'
import { getState } from '@/store/store'
import { openHome } from '@/store/testing/openPage'

import { useStoredTree } from './useStoredTree'

const trees = Object.fromEntries(['1', '2'].map((key) => [key, { type: 'root', key }]))
const route = '/subpackages/merchant/index'
const stored = () => getState().protocol.entity[route]

function Merchant() {
  useStoredTree(route, trees[usePageInstance().params.id ?? ''])
  return null
}

test('of two open pages of one route, the one that the member sees has its tree in the store', async () => {
  await openHome(() => null, { [route.slice(1)]: Merchant })
  await act(() => navigateTo({ url: `${route}?id=1` }))
  await act(() => navigateTo({ url: `${route}?id=2` }))
  expect(stored()).toBe(trees[2])
  await act(() => navigateBack())
  expect(stored()).toBe(trees[1])
  await act(() => navigateBack())
  expect(stored()).toBeNull()
})
