import { act } from '@testing-library/react-native'

import { $Storage, StorageKey } from '@/store/storage'
import { comeBack, leave, openPage } from '@/store/testing/openPage'

import { readSearchScope, useOwnSearchMode } from './searchScope'

test('a search goes on in all malls after one on a page above was for a single merchant', async () => {
  await $Storage.set(StorageKey.SearchMode, { platform: 'true' })
  await openPage('/results', function Results() {
    useOwnSearchMode()
    return null
  })
  await leave()
  await act(() => $Storage.set(StorageKey.SearchMode, { platform: 'false', merchantId: '3' }))
  await comeBack()
  expect(await readSearchScope()).toEqual({ subSiteId: '', merchantId: '' })
})
