import { ProductPricingType } from '@/common/enums/product'
import { appRouter } from '@/platform/navigation/appRouter'
import { showToast } from '@/platform/overlays/toast'
import { client } from '@/services/client'
import { MEMBER_SAVE } from '@/store/slices/member'
import { dispatch, getState } from '@/store/store'

import { onBuy } from './buy'

jest.mock('@/platform/overlays/toast')
jest.mock('@/platform/navigation/appRouter')

const answer = jest.fn(async (config) => ({
  status: 200,
  statusText: '',
  headers: {},
  config,
  data: { id: 5 },
}))

beforeEach(() => {
  jest.clearAllMocks()
  client.defaults.adapter = answer
  dispatch({ type: MEMBER_SAVE, payload: { id: 1, userSession: 'session' } })
})
afterEach(() => {
  client.defaults.adapter = undefined
})

test('a visitor is sent to log in, and nothing is bought', async () => {
  dispatch({ type: MEMBER_SAVE, payload: null })
  expect(await onBuy(undefined, 7)).toBe(false)
  expect(appRouter.navigateTo).toHaveBeenCalledWith({ url: expect.stringContaining('/login/') })
  expect(answer).not.toHaveBeenCalled()
})

test('goods go into the cart, and a failure is told', async () => {
  expect(await onBuy(undefined, 7, ProductPricingType.Normal)).toBe(true)
  expect(showToast).toHaveBeenLastCalledWith({ title: '添加成功' })
  answer.mockRejectedValueOnce(new Error('offline'))
  expect(await onBuy(undefined, 7)).toBe(false)
  expect(showToast).toHaveBeenLastCalledWith({ title: '添加失败' })
})

test('a coupon goes to its own checkout', async () => {
  const open = await onBuy(undefined, 7, ProductPricingType.VirtualCoupon)
  if (typeof open === 'function') open()
  expect(getState().checkout.virtualProductCheckouts).toEqual({ id: 5 })
  expect(appRouter.navigateTo).toHaveBeenCalledWith({
    url: '/subpackages/virtual-checkout/index?goodsId=7&type=SALE_COUPON',
    record: { id: 5 },
  })
  expect(showToast).not.toHaveBeenCalled()
})
