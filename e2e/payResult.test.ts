import { productIds } from '../sample-mall/goods/records/productIds'
import { memberIds } from '../sample-mall/member/memberIds'
import { cancelOrder } from '../sample-mall/orders/records/orders'
import { line, seedOrder } from '../sample-mall/orders/records/seedOrder'
import { payReceipt } from '../sample-mall/payment/records/paymentReceipts'
import { seedVirtualOrder } from '../sample-mall/virtual-goods/records/seedVirtualOrder'
import { endCashPayment, orderPage, watchPayments } from './support/cashierSteps'
import { changeAnswer } from './support/changeAnswer'
import { holdBack } from './support/holdBack'
import { openApp } from './support/openApp'
import { refuse } from './support/refuse'

const result = '/subpackages/pay-result/index'

async function openUnpaidOrder() {
  const order = seedOrder(memberIds.linXia, 'unpaid', {
    lines: [line(2301)],
    receipt: { modes: ['CHINA_UMS_WECHAT_APP_PAY'] },
  })
  return { order, phone: await openApp(orderPage(order.id), { member: true }) }
}

test('an address cannot claim a payment: the order itself says how it stands', async () => {
  const phone = await openApp('/', { member: true })
  const { page } = phone
  const answer = await holdBack(phone, '**/api/orders/5503')
  await page.goto(new URL(`${result}?status=1&orderId=5503&orderNumber=1&orderAmount=0.01`, page.url()).href)
  await phone.find('支付结果')
  const success = page.getByText('订单支付成功')
  expect(await success.count()).toBe(0)
  answer()
  await phone.find('订单待支付')
  await phone.find('¥42.00')
  expect(await success.count()).toBe(0)

  await phone.open(`${result}?status=1&orderType=MALL_ACTIVITY&orderAmount=20`)
  await page.waitForURL('**/mall-activity/pages/my-order/index')
})

test('a payment counts while its order still reads unpaid', async () => {
  const phone = await openApp(orderPage(5503), { member: true })
  const { page } = phone
  await page.route('**/api/orders/5503', async (route) => {
    const answer = await route.fetch()
    await route.fulfill({ response: answer, json: { ...(await answer.json()), order_status: 1 } })
  })
  await phone.tap('去支付')
  await endCashPayment(phone, '支付成功')
  await phone.find('订单支付成功')
  await phone.settle()
  expect(await page.getByText('继续支付').count()).toBe(0)
  await phone.find('继续购物')
})

test('a payment that was told as failed and has gone through all the same is not made twice', async () => {
  const { phone, order } = await openUnpaidOrder()
  const payments = watchPayments(phone)
  await phone.find('去支付')
  // The result stands, and leads on, while the order cannot be read.
  await refuse(phone, `**/api/orders/${order.id}`)
  await phone.tap('去支付')
  await endCashPayment(phone, '支付失败')
  await phone.find('订单支付失败')
  await phone.settle()
  await phone.find('订单编号')
  // The receipt learns of the payment first.
  payReceipt(order.receipt, 'CHINA_UMS_WECHAT_APP_PAY')
  await phone.page.unroute(`**/api/orders/${order.id}`)
  await changeAnswer(phone, `**/api/orders/${order.id}`, { order_status: 1 })
  await phone.tap('继续支付')
  await phone.find('订单支付成功')
  expect(payments).toEqual(['cash'])
})

test('a coupon group wants friends once the back end has learned of the payment', async () => {
  const order = seedVirtualOrder(memberIds.linXia, 'unpaid', productIds.couponGroup, {
    type: 'GROUP_BUYING_COUPON',
  })
  const phone = await openApp(`${result}?productType=1&orderId=${order.id}`, { member: true })
  const call = `**/COUPON/front/orders/${order.id}`
  await changeAnswer(phone, call, { order_status: 'CREATE' })
  await phone.page.route('**/group_buying_info', (route) => route.fulfill({ json: null }))
  await phone.tap('继续支付')
  await phone.tap('微信支付')
  await phone.tap('确定')
  await endCashPayment(phone, '支付成功')
  await phone.find('继续购物')
  await phone.settle()
  await phone.page.unroute(call)
  await phone.page.waitForResponse(call)
  await phone.settle()
  // The group itself takes a moment longer.
  await phone.page.unrouteAll({ behavior: 'wait' })
  await phone.find('邀请好友一起拼')
})

test('an order that was cancelled on another phone asks for no more money', async () => {
  const { phone, order } = await openUnpaidOrder()
  await phone.tap('去支付')
  await endCashPayment(phone, '支付失败')
  await phone.find('订单支付失败')
  await phone.settle()
  cancelOrder(order)
  await phone.tap('继续支付')
  await phone.find('订单已取消')
  expect(await phone.page.getByText('继续支付').count()).toBe(0)
})

test('an order that was paid on another phone is no failed payment', async () => {
  const { phone, order } = await openUnpaidOrder()
  await phone.tap('去支付')
  await phone.find('支付失败')
  payReceipt(order.receipt, 'CHINA_UMS_WECHAT_APP_PAY')
  await endCashPayment(phone, '支付失败')
  await phone.find('订单支付成功')
  expect(await phone.page.getByText('继续支付').count()).toBe(0)
})

test('an order that was paid elsewhere is no failed payment, although the network was gone for a while', async () => {
  const { phone, order } = await openUnpaidOrder()
  await phone.tap('去支付')
  await phone.find('支付失败')
  payReceipt(order.receipt, 'CHINA_UMS_WECHAT_APP_PAY')
  await phone.page.route(`**/api/orders/${order.id}`, (route) => route.abort())
  await endCashPayment(phone, '支付失败')
  await phone.find('点击页面重试')
  await phone.page.unroute(`**/api/orders/${order.id}`)
  await phone.tap('点击页面重试')
  await phone.find('订单支付成功')
})
