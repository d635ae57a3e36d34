import { getQrCodeDetails } from '@/services/mall/codeStatistics'
import { chooseSubsiteAfterAll, forbbidenInitChangeSubsite } from '@/session/mall/firstSubsite'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch, getState } from '@/store/store'

import { loadQrCodeInfo } from './scannedCode'

const mockSubsites = [
  { id: 1, subsiteName: '一号店' },
  { id: 12, subsiteName: '十二号店' },
]
jest.mock('@/services/mall/subsite', () => ({ getSubsites: async () => ({ data: mockSubsites }) }))
jest.mock('@/services/mall/codeStatistics', () => ({ getQrCodeDetails: jest.fn() }))
jest.mock('@/services/member/memberCardLevel', () => ({}))
jest.mock('@/session/mall/firstSubsite', () => ({
  forbbidenInitChangeSubsite: jest.fn(),
  forbbidenInitWithClosestSubsite: jest.fn(),
  chooseSubsiteAfterAll: jest.fn(() => ({ type: 'chosen after all' })),
}))

beforeEach(async () => {
  await $Storage.clear()
  jest.clearAllMocks()
  jest.spyOn(console, 'warn').mockImplementation()
  dispatch({ type: SUBSITE_SAVE, payload: null })
})

const address = encodeURIComponent('https://mall.example/?from=poster&qr_code=a')

test.each([
  [{ q: address, qr_code: 'b' }, 'a'],
  [{ q: encodeURIComponent('https://mall.example/'), qr_code: 'b' }, 'b'],
  [{ q: '%', qr_code: 'b' }, 'b'],
  [{ qr_code: 'b' }, 'b'],
  [{ qr_code: encodeURIComponent('北门') }, '北门'],
  [{ q: encodeURIComponent(`https://mall.example/?qr_code=${encodeURIComponent('北门')}`) }, '北门'],
])('%j is the code %s, and leads to its mall', async (params, code) => {
  jest.mocked(getQrCodeDetails).mockResolvedValue({ data: { param: 'from=1&subsiteId=12' } } as never)
  await loadQrCodeInfo(params)
  expect(getQrCodeDetails).toHaveBeenCalledWith(code)
  expect(await $Storage.get(StorageKey.QrCode)).toBe(code)
  expect(getState().subsite.entity).toEqual(mockSubsites[1])
})

test('without a code, the start chooses the mall as ever', async () => {
  await loadQrCodeInfo({ id: '1' })
  expect(forbbidenInitChangeSubsite).not.toHaveBeenCalled()
  expect(await $Storage.get(StorageKey.QrCode)).toBeUndefined()
})

test.each([
  ['that is not known', () => Promise.reject(new Error('404'))],
  ['of no mall', async () => ({ data: {} })],
  ['of a mall that is gone', async () => ({ data: { param: 'subsiteId=7' } })],
])('a code %s leaves the choice to the start', async (_, answer) => {
  jest.mocked(getQrCodeDetails).mockImplementation(answer as never)
  await loadQrCodeInfo({ qr_code: 'b' })
  expect(chooseSubsiteAfterAll).toHaveBeenCalledTimes(1)
})
