import { act, screen } from '@testing-library/react-native'

import { sleep } from '@/common/pure/promises'
import { getCurrentPages } from '@/platform/navigation/router'
import { getPopUpAds } from '@/services/mall/popUpAd'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch, getState } from '@/store/store'
import { openHome } from '@/store/testing/openPage'

import { initPopAds, showPopupAdsIfNeeded } from './showPopupAds'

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

test.each([
  ['of a mall goes with it', 'storePage', false],
  ['for all malls outlasts a change', 'PLATFORM', true],
])('an advert %s', async (_, scope, stays) => {
  jest.useRealTimers()
  const enterMall = (id: number) =>
    act(async () => void dispatch({ type: SUBSITE_SAVE, payload: { id, subsiteName: '' } }))
  const isShown = () => screen.queryAllByLabelText('活动推荐').length > 0
  serve({ ...ad, pictures: [{ url: 'https://mall.example/a.png' }] })
  await openHome(() => null)
  await enterMall(1)
  await act(() => showPopupAdsIfNeeded(scope, getCurrentPages()[0]!.key))
  expect(isShown()).toBe(true)
  await enterMall(2)
  await act(() => sleep(400))
  expect(isShown()).toBe(stays)
})
