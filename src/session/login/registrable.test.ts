import { navigateBack } from '@/platform/navigation/router'
import { showDialog } from '@/platform/overlays/dialog'
import { getRegistrable } from '@/services/member/memberAccount'
import { $Storage, StorageKey } from '@/store/storage'
import { getTenantKey } from '@/store/tenant'

import { checkRegistrable } from './registrable'

jest.mock('@/services/member/memberAccount')
jest.mock('@/platform/overlays/dialog')
jest.mock('@/platform/navigation/router', () => ({ navigateBack: jest.fn(async () => undefined) }))
jest.mock('@/store/tenant', () => ({
  ...jest.requireActual('@/store/tenant'),
  getTenantKey: jest.fn(() => 'qv'),
}))

const answer = (data: object | null) =>
  jest.mocked(getRegistrable).mockResolvedValueOnce({ data } as Awaited<ReturnType<typeof getRegistrable>>)
const choose = (confirm: boolean) =>
  jest.mocked(showDialog).mockResolvedValueOnce({ confirm, cancel: !confirm })

beforeEach(() => {
  jest.clearAllMocks()
  return $Storage.set(StorageKey.MiniprogramCodeId, '7')
})

test('other mall groups, and members without a code, sign up unasked', async () => {
  jest.mocked(getTenantKey).mockReturnValueOnce('tqrm')
  expect(await checkRegistrable()).toBe(true)
  await $Storage.remove(StorageKey.MiniprogramCodeId)
  expect(await checkRegistrable()).toBe(true)
  expect(getRegistrable).not.toHaveBeenCalled()
})

test('a mall that answers nothing objects to nobody', async () => {
  answer(null)
  expect(await checkRegistrable()).toBe(true)
})

test('a warning that allows it lets the member choose', async () => {
  answer({ tip: '仅限员工注册', continueRegistering: true })
  choose(true)
  expect(await checkRegistrable()).toBe(true)
  answer({ tip: '仅限员工注册', continueRegistering: true })
  choose(false)
  expect(await checkRegistrable()).toBe(false)
  expect(navigateBack).toHaveBeenCalledTimes(1)
})

test('a refusal and a failure send the member back, once', async () => {
  answer({ tip: '活动已结束', continueRegistering: false })
  choose(true)
  expect(await checkRegistrable()).toBe(false)
  expect(showDialog).toHaveBeenCalledWith(
    expect.objectContaining({ content: '活动已结束', showCancel: false, confirmText: '我知道了' }),
  )
  jest.mocked(getRegistrable).mockRejectedValueOnce(new Error('offline'))
  choose(true)
  expect(await checkRegistrable()).toBe(false)
  expect(showDialog).toHaveBeenLastCalledWith(expect.objectContaining({ content: '接口错误' }))
  expect(navigateBack).toHaveBeenCalledTimes(2)
  expect(await checkRegistrable(true)).toBe(true)
})
