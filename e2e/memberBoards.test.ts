import { productIds } from '../sample-mall/goods/records/productIds'
import { memberIds } from '../sample-mall/member/memberIds'
import { line, seedOrder } from '../sample-mall/orders/records/seedOrder'
import { balanceOf, credit } from '../sample-mall/points/records/ledger'
import type { Phone } from '../scripts/phone'
import { openTab } from './roads/ways'
import { press } from './support/cashierSteps'
import { leaveAppUntil } from './support/leaveAppUntil'
import { openApp } from './support/openApp'
import { tapTwice } from './support/tapTwice'

/** In the mall whose member centre has all the boards. */
async function openBoards() {
  const phone = await openApp('/', { member: true })
  await phone.tap('菜单')
  await phone.tap('苏州澜枫中心')
  // This mall greets its visitors with a picture.
  await phone.tap('关闭')
  await openTab(phone, '我的')
  return phone
}

/** The boards take one tap in a second. */
async function openBoard(phone: Phone, board: string) {
  await phone.page.waitForTimeout(1000)
  await phone.tap(board)
}

test('what the stored-value card pays shows on its boards, and in the log of the balance', async () => {
  seedOrder(memberIds.linXia, 'unpaid', { lines: [line(productIds.sixtyYuan)] })
  const phone = await openBoards()
  await openBoard(phone, '余额 500.00')
  await phone.find('储值卡充值')
  await phone.back()

  await phone.tap('待付款')
  const order = phone.page.getByRole('article').filter({ hasText: '¥60.00' }).first()
  await order.getByRole('button', { name: '去支付' }).tap()
  await phone.tap('储值卡 请输入')
  await press(phone, '60')
  await phone.tap('确定')
  await phone.tap('确认支付')
  await phone.find('储值卡密码')
  await press(phone, '123456')
  await phone.find('订单支付成功')
  await phone.tap('继续购物')
  await openTab(phone, '我的')

  await openBoard(phone, '余额 440.00')
  await phone.find('订单支付')
  await phone.find('-60')
  await phone.back()
  await openBoard(phone, '储值卡 440.00')
  await phone.page.getByRole('article').filter({ hasText: '澜枫储值卡 500元' }).first().waitFor()
  await phone.tap('储值余额说明')
  await phone.find('储值卡可用于线上商城和各专柜的消费，不可兑换现金。')
})

test('the balance of the stored-value card follows a pull on its orders, and a return to the app', async () => {
  const phone = await openApp('/subpackages/my-value-card/pages/detail/index', { member: true })
  const owner = { memberId: memberIds.linXia, subsiteId: 1 }
  const findBalance = () =>
    phone.page.getByText(balanceOf(owner, 'storedValue').toFixed(2), { exact: true }).waitFor()
  await findBalance()
  credit(owner, 'storedValue', 40)
  await phone.swipe('down')
  await findBalance()
  credit(owner, 'storedValue', 60)
  await leaveAppUntil(phone, Date.now())
  await findBalance()
})

test('a member sees what the next level needs, what keeps the present one, and what the levels bring', async () => {
  const phone = await openBoards()
  await openBoard(phone, '成长值 6420.00')
  await phone.find('再获取13580成长值升级')
  await tapTwice(phone.page.getByRole('link', { name: '保级查询' }))
  await phone.find('您再消费800元即可保级成功')
  await phone.tap('我知道了')
  await phone.tap('会员权益')
  await phone.find('权益详情')
})
