import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { $Storage, StorageKey } from '@/store/storage'
import { store } from '@/store/store'

import { useSearchHistory } from './searchHistory'

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

async function openPage() {
  const { result } = renderHook(useSearchHistory, { wrapper })
  await act(async () => {})
  return result
}

test('the history keeps the fifteen latest words, each once, and leaves those of other searches alone', async () => {
  await $Storage.set(StorageKey.DimensionSearchHistory, { guide: ['花店'] })
  const page = await openPage()
  const words = Array.from({ length: 16 }, (_, index) => `词${index}`)
  for (const word of [...words, '词5']) await act(() => page.current.setRecentSearch(word))
  expect(page.current.searchHistory).toEqual([
    '词5',
    ...words.filter((word) => !['词0', '词5'].includes(word)).reverse(),
  ])

  const next = await openPage()
  expect(next.current.searchHistory).toEqual(page.current.searchHistory)
  await act(() => next.current.clearHistory())
  expect((await openPage()).current.searchHistory).toEqual([])
  expect(await $Storage.get(StorageKey.DimensionSearchHistory)).toMatchObject({ guide: ['花店'] })
})
