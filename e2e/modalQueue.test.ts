import { openApp } from './support/openApp'

const page = '/subpackages/kit/overlays/index'

test('modals take turns by level', async () => {
  const phone = await openApp(page)
  await phone.tap('普通弹窗')
  await phone.tap('排队：营销')
  await phone.tap('排队：账户冻结')
  await phone.tap('关闭普通弹窗')
  await phone.tap('关闭冻结提示')
  await phone.tap('关闭营销弹窗')
})

test('a modal of a page goes and comes with it, and holds up nobody on other pages', async () => {
  const phone = await openApp(page)
  const card = phone.page.getByText('关闭页面弹窗')
  await phone.tap('页面弹窗')
  await phone.tap('打开新页面')
  await card.waitFor({ state: 'detached' })
  await phone.tap('普通弹窗')
  await phone.tap('关闭普通弹窗')
  await phone.back()
  await phone.tap('排队：营销')
  await phone.tap('替换当前页面')
  await phone.tap('关闭营销弹窗')
  expect(await card.count()).toBe(0)
})
