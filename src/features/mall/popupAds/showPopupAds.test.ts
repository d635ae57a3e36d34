import { getPopUpAds } from '@/services/mall/popUpAd'
import { $Storage, StorageKey } from '@/store/storage'
import { getState } from '@/store/store'

import { initPopAds } from './showPopupAds'

jest.mock('@/services/mall/popUpAd')

const ad = { id: 1, type: 'PICTURE', status: 'ENABLED', config: 'everyTime', targetShowPage: ['storePage'] }
const serve = (...ads: object[]) => jest.mocked(getPopUpAds).mockResolvedValue({ data: ads } as never)

const isDue = async (scope = 'storePage') => (await initPopAds(scope))?.home !== undefined

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2025, 4, 1, 10), doNotFake: ['setTimeout', 'setImmediate', 'nextTick'] })
  return $Storage.set(StorageKey.Popads, [])
})

afterEach(() => jest.useRealTimers())

test('an advert for some times a day counts its shows, and starts again the next day', async () => {
  serve({ ...ad, config: 'dayThreeTime', second: 3 })
  expect([await isDue(), await isDue(), await isDue(), await isDue()]).toEqual([true, true, true, false])
  expect(getState().popAds).toMatchObject({ initialized: true, showAds: {} })

  jest.setSystemTime(new Date(2025, 4, 2, 10))
  serve({ ...ad, id: 2, config: 'dayThreeTime' })
  expect([await isDue(), await isDue()]).toEqual([true, false])
  expect(await $Storage.get(StorageKey.Popads)).toMatchObject([{ id: 2, adCount: 1 }])
})

test.each<[string, object[], string, boolean]>([
  ['each time', [ad], 'storePage', true],
  ['on another page', [ad], 'memberCenterPage', false],
  ['on the page for all malls', [{ ...ad, targetShowPage: undefined }], 'PLATFORM', true],
  ['switched off, before one that is on', [{ ...ad, status: 'DISABLED' }, ad], 'storePage', false],
  ['with an unknown rule', [{ ...ad, config: 'never' }], 'storePage', false],
  ['none at all', [], 'storePage', false],
])('an advert %s', async (_, ads, scope, expected) => {
  serve(...ads)
  expect([await isDue(scope), await isDue(scope)]).toEqual([expected, expected])
})
