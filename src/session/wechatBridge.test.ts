import { showDialog } from '@/platform/overlays/dialog'
import { showToast } from '@/platform/overlays/toast'
import { wechat } from '@/platform/partners/wechat'
import { tenantRecord } from '@/store/settings'
import { TENANT_SAVE } from '@/store/slices/tenant'
import { dispatch } from '@/store/store'

import { openWeapp, openWeappPay, shareWeapp, shareWebpage } from './wechatBridge'

jest.mock('@/platform/overlays/dialog')
jest.mock('@/platform/overlays/toast')
jest.mock('@/platform/partners/wechat')

const { isInstalled, supportsOpenPlatform, ...requests } = jest.mocked(wechat)
const memberAgrees = (confirm: boolean) =>
  jest.mocked(showDialog).mockResolvedValue({ confirm, cancel: !confirm })

beforeEach(() => {
  jest.clearAllMocks()
  dispatch({
    type: TENANT_SAVE,
    payload: {
      ...tenantRecord,
      weappOriginalId: 'gh_own',
      logo: 'https://a.example/logo.png?v=1',
      web: 'https://web.example',
    },
  })
  isInstalled.mockResolvedValue(true)
  supportsOpenPlatform.mockResolvedValue(true)
  memberAgrees(true)
  for (const request of [requests.launchMiniProgram, requests.shareMiniProgram, requests.shareWebpage])
    request.mockResolvedValue({ errCode: 0, errStr: '' })
})

const webpage = {
  title: '',
  description: '',
  thumbnail: '',
  path: '/subpackages/topic/index',
  scene: 0,
} as const

test('nothing opens unless WeChat is there and the member agrees', async () => {
  isInstalled.mockResolvedValue(false)
  expect(await openWeapp({ path: 'p' })).toBe(false)
  isInstalled.mockResolvedValue(true)
  supportsOpenPlatform.mockResolvedValue(false)
  expect(await openWeappPay({ path: 'p' })).toBe(false)
  expect(showDialog).not.toHaveBeenCalled()
  expect(jest.mocked(showToast).mock.calls).toEqual([
    [{ title: '未安装微信' }],
    [{ title: '请将微信更新至最新版本' }],
  ])

  supportsOpenPlatform.mockResolvedValue(true)
  memberAgrees(false)
  expect(await openWeapp({ path: 'p' })).toBe(false)
  expect(showToast).toHaveBeenCalledTimes(2)
  expect(requests.launchMiniProgram).not.toHaveBeenCalled()

  expect(await openWeappPay({ path: 'p' })).toBe(true)
  expect(requests.launchMiniProgram).toHaveBeenCalledWith({ originalId: 'gh_own', type: 0, path: 'p?' })
})

test('what WeChat refuses is told with its code', async () => {
  requests.shareWebpage.mockResolvedValue({ errCode: -2, errStr: '用户取消' })
  expect(await shareWebpage(webpage)).toBe(false)
  expect(showToast).toHaveBeenCalledWith({ title: '用户取消 code: [-2]' })
})

const small = '?x-oss-process=image/resize,w_220/quality,Q_70'

test.each([
  ['https://a.example/b.png?x=1', `https://a.example/b.png${small}`],
  [undefined, `https://a.example/logo.png${small}`],
  ['', 'https://a.example/logo.png?v=1'],
])('a mini-program card with the picture "%s" shows %s', async (thumbImageUrl, shown) => {
  expect(await shareWeapp({ title: '', path: 'p', params: { id: 1 }, thumbImageUrl })).toBe(true)
  expect(requests.shareMiniProgram).toHaveBeenCalledWith(
    expect.objectContaining({ path: 'p?id=1', thumbImageUrl: shown }),
  )
})

test.each([
  [undefined, 'https://web.example/#/subpackages/topic/index'],
  [{ id: 1 }, 'https://web.example/#/subpackages/topic/index?id=1'],
])('a page with the query %j is shared as %s', async (params, webpageUrl) => {
  await shareWebpage({ ...webpage, params })
  expect(requests.shareWebpage).toHaveBeenCalledWith(expect.objectContaining({ webpageUrl }))
})
