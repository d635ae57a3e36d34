import { addressIds, addressOf } from '../sample-mall/checkout/records/addresses'
import { memberIds } from '../sample-mall/member/memberIds'
import { fillInAddress } from './support/fillInAddress'
import { leaveAppUntil } from './support/leaveAppUntil'
import { openApp } from './support/openApp'

const openBook = () => openApp('/subpackages/my-address-book/index', { member: true })

test('a failed save keeps the form, and a double tap makes one address', async () => {
  const street = `南京东路 ${Date.now()} 号`
  const phone = await openApp('/subpackages/my-profile/index', { member: true })
  await phone.tap('管理地址')
  await phone.tap('新增收货地址')
  await phone.tap('保存')
  await phone.find('请填写收货人姓名')
  await fillInAddress(phone, street)
  await phone.find('上海市 黄浦区')

  await phone.page.route('**/addresses', (route) =>
    route.fulfill({ status: 400, json: { message: '地址太多了' } }),
  )
  await phone.tap('保存')
  await phone.find('地址太多了')
  await phone.page.unrouteAll()

  await (await phone.find('保存')).dblclick()
  await phone.page.waitForURL('**/my-address-book/index')
  await phone.settle()
  expect(await phone.page.getByRole('group', { name: `上海市黄浦区${street}` }).count()).toBe(1)
})

test('an address is changed, made the default and deleted', async () => {
  const phone = await openBook()
  const row = phone.page.getByRole('group', { name: /平江路/ })
  await row.getByLabel('编辑地址').tap()
  await phone.type('街道与楼牌号等详细地址信息', ' 平江路 38 号 ')
  await phone.tap('保存')
  await phone.find('姑苏区平江路 38 号')
  await phone.settle()

  await phone.swipe('left', '姑苏区平江路 38 号')
  await row.getByRole('button', { name: /设 为/ }).tap()
  await row.getByText('默认', { exact: true }).waitFor()
  expect(await phone.page.getByText('默认', { exact: true }).count()).toBe(1)
  await phone.settle()

  await phone.swipe('left', '姑苏区平江路 38 号')
  await row.getByRole('button', { name: '删除' }).tap()
  await phone.tap('确定')
  await row.waitFor({ state: 'detached' })
})

test('a new default keeps what another phone has changed, in the open book and in one that is opened again', async () => {
  const phone = await openApp('/subpackages/my-profile/index', { member: true })
  const address = addressOf(memberIds.linXia, addressIds.office)
  await phone.tap('管理地址')
  await phone.find(address.address)
  address.address = '江南大道 600 号'
  await leaveAppUntil(phone, Date.now() + 60 * 60 * 1000)
  await phone.find(address.address)

  await phone.back()
  address.address = '江南大道 700 号'
  await phone.tap('管理地址')
  await phone.swipe('left', address.address)
  await phone.page
    .getByRole('group', { name: /江南大道/ })
    .getByRole('button', { name: /设 为/ })
    .tap()
  await phone.settle()
  expect(address).toMatchObject({ isDefault: true, address: '江南大道 700 号' })
})

test('a known address opens although newer ones cannot be read', async () => {
  const phone = await openBook()
  const edit = phone.page.getByRole('group', { name: /江南大道/ }).getByLabel('编辑地址')
  await edit.waitFor()
  await phone.page.route('**/addresses/mine', (route) => route.abort())
  await edit.tap()
  await phone.settle()
  expect(phone.page.url()).toContain('my-address-book/pages/editor')
})
