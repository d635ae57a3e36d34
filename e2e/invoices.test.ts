import { addAddress } from '../sample-mall/checkout/records/addresses'
import { putInCart } from '../sample-mall/checkout/records/cart'
import { ago, days } from '../sample-mall/clock'
import { goodsById, goodsIdOf } from '../sample-mall/goods/records/goods'
import { productIds } from '../sample-mall/goods/records/productIds'
import { invoiceOrder, invoicesOf } from '../sample-mall/invoices/records/invoices'
import { invoicedAtDesk, studio } from '../sample-mall/invoices/records/seeds'
import { addTitle, titlesOf } from '../sample-mall/invoices/records/titles'
import { regionPathOf } from '../sample-mall/mall/region'
import { addMember, openCard, openSession } from '../sample-mall/member/members'
import { nextOrderId } from '../sample-mall/orders/records/order'
import { line, seedOrder } from '../sample-mall/orders/records/seedOrder'
import { seedCarparkOrder } from '../sample-mall/parking/records/carparkOrders'
import { holdBack } from './support/holdBack'
import { openApp } from './support/openApp'

const hub = '/subpackages/invoice/pages/open-invoice/index'
let count = 0

function newMember() {
  const member = addMember(`1360018${String(++count).padStart(4, '0')}`, '周晴')
  const { id: memberId, mobile } = member
  openCard(member, 1)

  async function open(route: string) {
    const phone = await openApp('/subpackages/invoice/pages/invoice-rules/index', { member: true })
    const session = JSON.stringify({ id: memberId, mobile, userSession: openSession(member) })
    await phone.page.evaluate((value) => localStorage.setItem('secure/member', value), session)
    await phone.open(route)
    const writes: string[] = []
    phone.page.on('request', (request) => {
      if (request.method() !== 'GET' && /invoice|checkout/i.test(new URL(request.url()).pathname))
        writes.push(request.url())
    })
    return { phone, writes }
  }
  const buy = () => seedOrder(memberId, 'received', { lines: [line(productIds.candle)] })
  return { memberId, mobile, open, buy }
}

test('a saved title fills the form, a double tap applies once, and the order moves to my invoices', async () => {
  const { memberId, open, buy } = newMember()
  buy()
  addTitle(memberId, studio)
  const { phone, writes } = await open('/pages/member-center/index')
  const sendTitles = await holdBack(phone, /member_invoice_titles\/mine/)
  // A new member is asked to complete the profile.
  await phone.tap('关闭')
  await phone.tap('开发票')
  await phone.tap('申请发票')
  await phone.tap('企业单位')
  await phone.tap('请填写发票抬头')
  // They come when the member is in the field already.
  sendTitles()
  await phone.tap(studio.name)
  await (await phone.find('确定')).dblclick()
  await phone.find('申请开票成功')
  await phone.find('当前没有可开发票订单')
  await phone.tap('我的发票')
  await phone.find('开票中')
  expect(writes).toHaveLength(1)
  expect(invoicesOf(memberId)).toMatchObject([{ buyer: studio }])
})

test('all parking orders are handed over with one page loaded, and a refusal leads back to a fresh list', async () => {
  const { memberId, open } = newMember()
  const ids = Array.from(
    { length: 12 },
    (_, index) => seedCarparkOrder(nextOrderId(), index + 1, { memberId }).id,
  )
  invoicedAtDesk.push(ids[11]!)
  const { phone } = await open(hub)
  await phone.tap('停车缴费')
  await phone.find('车场名称')
  await phone.tap('全部全选')
  await phone.find('共选择12个订单')
  await phone.tap('开票')
  await phone.type('抬头名称', '周晴')
  await phone.tap('确定')
  await phone.find('选中票据存在不可开票记录')
  await phone.page.waitForURL('**/open-invoice/**')
  await phone.find('车场名称')
  await phone.tap('全部全选')
  await phone.find('共选择11个订单')
})

test('an issued invoice is mailed and saved; once a change is asked for, it has no preview', async () => {
  const { open, buy } = newMember()
  invoiceOrder(buy(), { invoiceType: 'NORMAL', buyer: studio, appliedAt: ago(days(1)) })
  const { phone } = await open('/subpackages/invoice/index')
  await phone.tap('查看详情')
  await phone.tap('发送邮箱')
  await phone.type('请输入用来接收电子发票邮件', 'zhou@mail.example')
  await phone.tap('确定')
  await phone.find('发送成功')
  await phone.tap('点击预览')
  await phone.tap('保存到相册')
  await phone.find('保存成功')

  await phone.open('/subpackages/invoice/index')
  await phone.tap('申请换开')
  await phone.tap('确定')
  await phone.find('换开中')
  await phone.tap('查看详情')
  await phone.find('48小时内完成换开')
  expect(await phone.page.getByText('点击预览').count()).toBe(0)
})

test('an invoice whose order did not come says so, and gets its buttons at the second try', async () => {
  const { open, buy } = newMember()
  invoiceOrder(buy(), { invoiceType: 'NORMAL', buyer: studio, appliedAt: ago(days(1)) })
  const { phone } = await open('/subpackages/invoice/index')
  await phone.page.route(
    /invoices\/orders\/\d+/,
    (route) =>
      route.fulfill({ status: 400, json: { code: 1 }, headers: { 'access-control-allow-origin': '*' } }),
    { times: 1 },
  )
  await phone.tap('查看详情')
  await phone.find(studio.taxNo!)
  await phone.tap('重新加载')
  await phone.find('发送邮箱')
})

test('the choice at the checkout needs no new pricing, and the order gets its invoice', async () => {
  const { memberId, mobile, open } = newMember()
  addAddress({ memberId, name: '周晴', mobile, region: regionPathOf(330106)!, address: '曙光路 9 号' })
  putInCart(memberId, goodsById(goodsIdOf(productIds.dress)), 1)
  const { phone, writes } = await open('/subpackages/my-checkout/index')
  await phone.find('无需发票')
  writes.length = 0
  await phone.tap('无需发票')
  await phone.tap('确定')
  await phone.find('电子（商品明细-个人）')
  expect(writes).toEqual([])
  await phone.tap('提交订单')
  await phone.page.waitForURL('**/cashier/index*')
  expect(invoicesOf(memberId)).toMatchObject([{ status: 'NOT_INVOICED', buyer: { name: '个人' } }])
})

test('a title is added and deleted', async () => {
  const { memberId, open } = newMember()
  const { phone } = await open('/subpackages/invoice/pages/title-list/index')
  await phone.tap('添加发票抬头')
  await phone.type('抬头名称', '周晴')
  await phone.tap('提交')
  await phone.tap('编辑周晴')
  await phone.tap('删除')
  await phone.find('确定删除该发票抬头？')
  await phone.tap('删除')
  await phone.find('还没有发票抬头')
  expect(titlesOf(memberId)).toEqual([])
})

test('a scanned receipt is invoiced and stands in my invoices, from which Back passes over its form', async () => {
  const { phone } = await newMember().open(hub)
  await phone.tap('购物小票')
  await phone.tap('扫码开票')
  await phone.type('输入二维码或条形码的内容', 'XP000103')
  await phone.tap('确定')
  await phone.type('抬头名称', '周晴')
  await phone.tap('确定')
  await phone.find('开票中')
  await phone.back()
  await phone.find('扫码开票')
})
