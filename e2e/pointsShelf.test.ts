import { openApp } from './support/openApp'

async function openGifts() {
  const phone = await openApp('/pages/home/index', { member: true })
  await phone.tap('积分好礼')
  await phone.find('人气兑换')
  return phone
}

test('a member asks to be told when an offer opens', async () => {
  const phone = await openGifts()
  const reminder = phone.page.waitForRequest('**/message_reminds*')
  await phone.tap('提醒我')
  await phone.find('订阅成功，将在开售5分钟前提醒您')
  expect((await reminder).postDataJSON()).toMatchObject({
    obj_id: 607,
    template_type: 'CREDIT_ESHOP_SALE_REGULAR',
  })
})

test('the buy button of a card puts its goods into the cart, and opens no page', async () => {
  const phone = await openGifts()
  await phone.page.getByRole('button', { name: '购买澜枫帆布袋' }).tap()
  await phone.find('添加成功')
  expect(phone.page.url()).toContain('/topic/index')
})

test('a card opens its offer in the points shop', async () => {
  const phone = await openGifts()
  await phone.tap('10 元无门槛券')
  await phone.page.waitForURL(/credit-shop-details.*saleRuleId=601/)
  await phone.find('立即兑换')
})
