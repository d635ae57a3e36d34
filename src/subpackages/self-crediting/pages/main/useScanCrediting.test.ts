import { act, renderHook } from '@testing-library/react-native'
import { AxiosError, type AxiosResponse } from 'axios'

import { scanCode } from '@/platform/media/scanner'
import { putQrCode } from '@/services/receipts/selfCrediting'

import { useScanCrediting } from './useScanCrediting'

jest.mock('@/platform/media/scanner')
jest.mock('@/services/receipts/selfCrediting')

const refusal = (message?: string) =>
  new AxiosError('', undefined, undefined, undefined, { status: 400, data: { message } } as AxiosResponse)

test.each([
  [refusal('该小票已经积过分了'), '该小票已经积过分了'],
  [refusal(), '未找到相关订单'],
  [new AxiosError('Network Error'), '请求失败，请检查网络设置并重试'],
])('a receipt that earns nothing says why: %#', async (error, message) => {
  jest.mocked(scanCode).mockResolvedValue('XP1')
  jest.mocked(putQrCode).mockRejectedValue(error)
  const { result } = renderHook(useScanCrediting)
  await act(() => result.current.scan())
  expect(result.current.result).toEqual({ point: null, message })
})

test('a mall that answers without a word is not met with silence', async () => {
  jest.mocked(scanCode).mockResolvedValue('XP1')
  jest.mocked(putQrCode).mockResolvedValue({ data: '' } as never)
  const { result } = renderHook(useScanCrediting)
  await act(() => result.current.scan())
  expect(result.current.result).toEqual({})
})
