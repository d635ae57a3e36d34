import { shelfTopicIds } from '../sample-mall/mall/pages/shelfTopics'
import { openApp } from './openApp'

const topic = (id: number) => `/subpackages/topic/index?id=${id}`

test('the button of a flash sale fills the cart and opens no page; its card opens the product', async () => {
  const phone = await openApp(topic(shelfTopicIds.flashSales), { member: true })
  await phone.page.getByRole('button', { name: '购买香槟玫瑰礼盒' }).first().tap()
  await phone.find('添加成功')
  expect(phone.page.url()).toContain('/topic/')
  await phone.page.getByText('香槟玫瑰礼盒').first().tap()
  await phone.page.waitForURL('**/product-detail/**')
})

test('the online mall asks for its own flash sales, also while the login lies on top', async () => {
  const phone = await openApp('/pages/platform/index')
  await phone.page.getByRole('button', { name: '购买香槟玫瑰礼盒' }).tap()
  await phone.tap('已阅读并同意用户协议和隐私政策')
  await phone.type('手机号', '13800000001')
  await phone.type('短信验证码', '123456')
  const asked = phone.page.waitForRequest('**/voluntarily*')
  await phone.tap('登录/注册')
  expect((await asked).url()).toContain('entry=PLATFORM')
})

test('a bargain has no page here', async () => {
  const phone = await openApp(topic(shelfTopicIds.bargains), { member: true })
  await phone.page.getByText('铸铁平底锅').first().tap()
  await phone.find('不能跳转该页面')
})

test('the goods of a virtual category come page by page', async () => {
  const phone = await openApp(topic(shelfTopicIds.goods))
  await phone.find('买手精选')
  await phone.settle()
  const end = phone.page.getByText('没有更多')
  for (let turn = 0; turn < 12 && !(await end.isVisible()); turn++) {
    await phone.scroll(5000)
    await phone.settle()
  }
  expect(await end.isVisible()).toBe(true)
})
