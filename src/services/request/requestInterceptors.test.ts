import type { InternalAxiosRequestConfig } from 'axios'

import { isConnected, onNetworkChange } from '@/platform/device/network'
import { isMasked } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { tenantRecord } from '@/store/settings'
import { MEMBER_SAVE, type Member } from '@/store/slices/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { TENANT_SAVE } from '@/store/slices/tenant'
import { dispatch } from '@/store/store'

import { client, del, get, post, put } from '../client'
import { getInitRequestOptions, initRequest } from './initRequest'

jest.mock('@/platform/overlays/toast')
jest.mock('@/platform/overlays/loading')
jest.mock('@/platform/device/network')

const member = { id: 7, userSession: 'session-7', openId: 'open-7', loginRecordId: 70 } as Member

const sent: InternalAxiosRequestConfig[] = []
const headersOf = (config?: InternalAxiosRequestConfig) => config?.headers.toJSON() ?? {}

async function adapter(config: InternalAxiosRequestConfig) {
  sent.push(config)
  return { status: 200, data: '{"page_style":1}', statusText: '', headers: {}, config }
}
jest.spyOn(console, 'warn').mockImplementation()
initRequest({ ...getInitRequestOptions(), adapter, logoutMember: jest.fn() })

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  sent.length = 0
  jest.mocked(isConnected).mockReturnValue(true)
  dispatch({ type: TENANT_SAVE, payload: { ...tenantRecord, domain: 'https://mall.example' } })
  dispatch({ type: SUBSITE_SAVE, payload: { id: 3, subsiteName: '' } })
  dispatch({ type: MEMBER_SAVE, payload: null })
})

test('a call carries device and mall, and the member once there is one', async () => {
  await get('/orders')
  expect(headersOf(sent[0])).toMatchObject({ apiVersion: '1', channel: '2', subsiteId: '3' })
  for (const name of ['userId', 'userSession', 'openId', 'loginRecordId']) {
    expect(headersOf(sent[0])).not.toHaveProperty(name)
  }
  dispatch({ type: MEMBER_SAVE, payload: member })
  await get('/orders')
  expect(headersOf(sent[1])).toMatchObject({
    userId: '7',
    userSession: 'session-7',
    openId: 'open-7',
    loginRecordId: '70',
    'tenant-domain': 'https://mall.example',
  })
})

test.each([
  [4, '4'],
  [0, '3'],
])('a call with its own subsiteId %s is for mall %s', async (subsiteId, expected) => {
  await get('/orders', {}, { headers: { subsiteId } })
  expect(headersOf(sent[0])).toMatchObject({ subsiteId: expected })
})

test("a call takes the tenant's own headers in place of the built-in ones", async () => {
  const header = { userId: 'x', region: 'east' }
  dispatch({ type: TENANT_SAVE, payload: { ...tenantRecord, header } })
  dispatch({ type: MEMBER_SAVE, payload: member })
  await get('/orders')
  expect(headersOf(sent[0])).toMatchObject(header)
})

test('a call to another host tells nothing of ours, and its answer keeps its keys', async () => {
  dispatch({ type: MEMBER_SAVE, payload: member })
  const { data } = await get('https://files.example/page.json')
  expect(data).toEqual({ page_style: 1 })
  expect(headersOf(sent[0])).toEqual({})
})

test('a call fills its path with encoded values and leaves the rest to the query', async () => {
  await get('/orders/{id}/items/{name}', { id: 5, name: 'a/b?c', perPage: 2 })
  expect(client.getUri(sent[0])).toBe('https://mall.example/orders/5/items/a%2Fb%3Fc?per_page=2')
})

test.each(['', '..', undefined as never])('a call never leaves with %p in its path', async (id) => {
  await expect(del('/addresses/{id}', { id })).rejects.toThrow('/addresses/{id}')
  expect(sent).toEqual([])
})

test('a call turns names to snake case and leaves data that serves as a key', async () => {
  const basket = { '12': { basketId: 12 }, 'cart#4_0': 1, MONDAY: 1, goods_id: 2 }
  await post('/carts', basket)
  expect(sent[0]?.data).toBe('{"12":{"basket_id":12},"cart#4_0":1,"MONDAY":1,"goods_id":2}')
})

test('a call sends lists as JSON and forms as they are', async () => {
  await post('/sent', [{ sendMethod: 'EMAIL' }])
  const form = new FormData()
  await put('/pictures', form)
  expect(sent.map(({ data }) => data)).toEqual(['[{"send_method":"EMAIL"}]', form])
  expect(sent.map(({ headers }) => /json/.test(String(headers.getContentType())))).toEqual([true, false])
})

test('a call goes to the public path only while nobody is logged in', async () => {
  const ask = () => get('/GAMES/front/boxes', {}, { usePublicWhenLogout: true })
  await ask()
  dispatch({ type: MEMBER_SAVE, payload: member })
  await ask()
  expect(sent.map(({ url }) => url)).toEqual(['/GAMES/public/boxes', '/GAMES/front/boxes'])
})

test('a call waits on iOS until the phone is connected, and says so once', async () => {
  const listeners: ((connected: boolean) => void)[] = []
  const change = (connected: boolean) => listeners.forEach((listener) => listener(connected))
  jest.mocked(isConnected).mockReturnValue(false)
  jest.mocked(onNetworkChange).mockImplementation((listener) => {
    listeners.push(listener)
    return jest.fn()
  })
  const calls = [get('/orders'), get('/banners')]
  await jest.advanceTimersByTimeAsync(60_000)
  change(false)
  await jest.advanceTimersByTimeAsync(0)
  expect(sent).toEqual([])
  expect(jest.mocked(showToast).mock.calls).toEqual([[{ title: '网络未连接，请检查网络设置' }]])
  change(true)
  await Promise.all(calls)
  expect(sent).toHaveLength(2)
})

test.each([
  ['an order', false, () => post('/orders')],
  ['the ways to pay', false, () => get('/payment_modes', {}, { ignoreNetworkError: true })],
  ['who waits under a mask', true, () => get('/orders')],
])('a call for %s waits for a network once, and not without end', async (_, masked, ask) => {
  await get('/connected')
  jest.mocked(isConnected).mockReturnValue(false)
  jest.mocked(isMasked).mockReturnValue(masked)
  jest.mocked(onNetworkChange).mockReturnValue(jest.fn())
  const call = ask()
  await jest.advanceTimersByTimeAsync(29_000)
  expect(sent).toHaveLength(1)
  await jest.advanceTimersByTimeAsync(1000)
  await call
  await ask()
  expect(sent).toHaveLength(3)
})
