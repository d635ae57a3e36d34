import { watchBodies } from './support/listen'
import { openApp } from './support/openApp'

test('an order whose answer is lost is not sent again: the member finds it among the orders', async () => {
  const phone = await openApp('/subpackages/my-carts-in-sub/index', { member: true })
  const { page } = phone
  const sent = watchBodies(phone, 'POST', '/api/v5/orders')
  // The mall takes the order, and its answer gets lost.
  await page.route('**/api/v5/orders', async (route) => {
    await route.fetch()
    await route.abort('connectionreset')
  })
  await phone.tap('结算')
  await phone.tap('提交订单')
  await phone.find('暂时无法确认是否提交成功')
  await page.waitForURL('**/subpackages/my-orders/index?type=0')
  await phone.tap('我知道了')
  await phone.settle()
  expect(sent).toHaveLength(1)
  await phone.back()
  await phone.settle()
  expect(await page.getByText('提交订单').count()).toBe(0)
})
