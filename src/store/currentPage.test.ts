import { getCurrentInstance } from '@/platform/navigation/router'

import { isPlatformPage, isPlatformSearchPage, isSubsiteSearchPage } from './currentPage'
import { $Storage, StorageKey } from './storage'

jest.mock('@/platform/navigation/router')

const search = '/subpackages/search-dimension/index'

test.each([
  [search, {}, { platform: 'true' }, { platform: true, subsite: false }],
  [search, { subsiteId: '3' }, { platform: 'true' }, { platform: false, subsite: true }],
  [search, {}, undefined, { platform: false, subsite: true }],
  ['/pages/home/index', {}, { platform: 'true' }, { platform: false, subsite: false }],
])('%s with %j, after a search from %j, searches for %j', async (path, params, mode, expected) => {
  await $Storage.set(StorageKey.SearchMode, mode)
  jest.mocked(getCurrentInstance).mockReturnValue({ router: { path, params } } as never)
  expect({ platform: await isPlatformSearchPage(), subsite: await isSubsiteSearchPage() }).toEqual(expected)
  expect(await isPlatformPage()).toBe(false)
})
