import { AxiosError, type AxiosResponse, CanceledError } from 'axios'

import { isConnected } from '@/platform/device/network'
import { appRouter } from '@/platform/navigation/appRouter'
import { getCurrentPageKey } from '@/platform/navigation/navigation'
import { showDialog } from '@/platform/overlays/dialog'
import { showToast } from '@/platform/overlays/toast'

import { NoOrderNamed, orderOnce } from './orderOnce'
import { requestErrorHandler } from './requestErrorHandler'

jest.mock('@/platform/device/network')
jest.mock('@/platform/navigation/appRouter')
jest.mock('@/platform/navigation/navigation')
jest.mock('@/platform/overlays/dialog')
jest.mock('@/platform/overlays/toast')
jest.mock('@/services/errorReporter')

jest.useFakeTimers()

const orders = '/subpackages/my-orders/index?type=0'
const refusal = { status: 400, data: { message: '库存不足' } } as AxiosResponse

beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(getCurrentPageKey).mockReturnValue('checkout')
  jest.mocked(isConnected).mockReturnValue(true)
})

const order = (error: Error, leaves = false) =>
  orderOnce(async () => {
    if (leaves) jest.mocked(getCurrentPageKey).mockReturnValue('home')
    throw error
  }, orders).catch(requestErrorHandler)

test.each([
  ['a time-out', new AxiosError('timeout of 30000ms exceeded', AxiosError.ECONNABORTED)],
  ['a missing network', new AxiosError('Network Error', AxiosError.ERR_NETWORK)],
  ['an answer without the order', new NoOrderNamed()],
])('after %s nobody is asked to try again: the orders take the place of the page', async (_, error) => {
  await order(error)
  expect(jest.mocked(appRouter.redirectTo).mock.calls).toEqual([[{ url: orders }]])
  expect(showDialog).toHaveBeenCalledWith(
    expect.objectContaining({ content: expect.stringContaining('无法确认') }),
  )
  expect(showToast).not.toHaveBeenCalled()
})

test.each([
  ['a refusal', new AxiosError('', undefined, undefined, undefined, refusal), '库存不足'],
  ['an end that the app has made itself', new CanceledError(), '网络异常'],
  ['a fault in the app', new TypeError(), '网络异常'],
])('%s is told on the page, which stays', async (_, error, title) => {
  await order(error)
  expect(showToast).toHaveBeenCalledWith({ title })
  expect(appRouter.redirectTo).not.toHaveBeenCalled()
})

test('a page that came meanwhile is left alone', async () => {
  await order(new AxiosError('Network Error'), true)
  expect(appRouter.redirectTo).not.toHaveBeenCalled()
  expect(showDialog).not.toHaveBeenCalled()
})

test('without a network nothing is sent, and the page stays', async () => {
  jest.mocked(isConnected).mockReturnValue(false)
  const send = jest.fn()
  await orderOnce(send, orders).catch(requestErrorHandler)
  expect(send).not.toHaveBeenCalled()
  expect(showToast).toHaveBeenCalledWith({ title: expect.stringContaining('请检查网络') })
  expect(appRouter.redirectTo).not.toHaveBeenCalled()
})
