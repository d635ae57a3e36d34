import type { Route } from 'playwright-core'
import sharp from 'sharp'

import type { Phone } from '../scripts/phone'
import { holdBack } from './support/holdBack'
import { watchBodies } from './support/listen'
import { openAppAs } from './support/logIn'
import { refuseOnce } from './support/refuse'

const home = '/subpackages/distribution/index'

const exactly = ({ page }: Phone, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true })

/** The second mall pays out to bank cards. */
async function openAs(mobile: string, { toCards = false } = {}) {
  const phone = await openAppAs(mobile)
  const { page } = phone
  if (!toCards) return phone
  await Promise.all([
    page.waitForResponse(/point_rules_desc\/subsite\/2/),
    phone.open('/subpackages/my-points/index?subsiteId=2'),
  ])
  return phone
}

test('a refused member applies again, and is then told to wait', async () => {
  const phone = await openAs('13800000092')
  const applications = watchBodies(phone, 'POST', /apply_records/)
  await phone.tap('我的')
  await phone.tap('分销赚钱')
  await phone.find('姓名与实名信息不一致')
  await phone.tap('确认')
  await phone.type('请输入申请人姓名', '何')
  await phone.find('*限制2-10个汉字')
  await phone.type('请输入申请人姓名', '何乐乐')
  await phone.find('138******92')
  await refuseOnce(phone, '**/apply_records', '申请人数过多')
  await phone.tap('立即申请')
  await phone.find('申请人数过多')
  // What the member has been told already is not told again.
  await phone.back()
  await phone.settle()
  for (const text of ['我已阅读并同意', '申请成为分销员']) await phone.tap(text)
  await phone.type('请输入申请人姓名', '何乐乐')
  await phone.tap('立即申请')
  await phone.page.waitForURL('**/member-center/index')
  expect(applications).toHaveLength(2)
  expect(applications[1]).toEqual({
    name: '何乐乐',
    name_en: '',
    email: '',
    mobile: '13800000092',
    identity: 'DISTRIBUTOR',
  })

  await phone.tap('分销赚钱')
  await phone.find('您的申请正在审核中')
  await phone.tap('确认')
  await phone.page.waitForURL('**/member-center/index')
})

test('nobody applies before it is known how commission is paid, and whether they have applied', async () => {
  const phone = await openAs('13800000001')
  const apply = phone.page.getByRole('button', { name: '申请成为分销员' })
  await refuseOnce(phone, '**/query_chinaums')
  await refuseOnce(phone, /apply_records\?/)
  await phone.open(home)
  await phone.find('加载失败')
  expect(await apply.count()).toBe(0)
  await phone.tap('重新加载')
  await phone.tap('我已阅读并同意')
  expect(await apply.isDisabled()).toBe(true)
  await phone.tap('重新加载')
  await phone.settle()
  await apply.tap()
  await phone.find('请输入申请人姓名')
})

test('a settled record is withdrawn to WeChat once, within its limits', async () => {
  const phone = await openAs('13800000004')
  const withdrawals = watchBodies(phone, 'POST', /commission_withdrawal_records/)
  await phone.open(home)
  await phone.tap('去提现')
  await phone.tap('提现 12.85 元')
  const answer = await holdBack(phone, '**/commission_withdrawal_records')
  // Past the mask, as a finger that is faster than it.
  const confirm = await phone.find('确认提现')
  await confirm.dispatchEvent('click')
  await confirm.dispatchEvent('click')
  answer()
  await phone.find('提现申请发起成功，微信处理中')
  await phone.tap('确定')
  await phone.page.getByLabel('提现 12.85 元').waitFor({ state: 'detached' })
  expect(withdrawals).toMatchObject([{ commission_amount: '12.85', commission_id: '32001' }])

  await phone.page.getByRole('tab', { name: '已提现' }).tap()
  await phone.find('￥12.85')
  await phone.page.getByRole('tab', { name: '已结算' }).tap()
  await phone.settle()
  await phone.tap('提现 5000.01 元')
  await phone.find('本次提现金额超出微信限额范围，请联系客服人员')
})

test('an applicant uploads both sides, applies once, signs and is a distributor', async () => {
  const phone = await openAs('13800000001', { toCards: true })
  const { page } = phone
  const applications = watchBodies(phone, 'POST', /apply_records/)
  await phone.open(home)
  await phone.tap('我已阅读并同意')
  await phone.settle()
  await phone.tap('申请成为分销员')
  const buffer = await sharp({ create: { width: 16, height: 10, channels: 3, background: 'blue' } })
    .png()
    .toBuffer()
  for (const [side, missing] of [
    ['人像面', '未上传身份证正面'],
    ['国徽面', '未上传身份证国徽面'],
  ] as const) {
    await phone.tap('确认')
    await phone.find(missing)
    await exactly(phone, side).tap()
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), phone.tap('从相册选择')])
    await chooser.setFiles({ name: 'card.png', mimeType: 'image/png', buffer })
    await phone.find(`已上传${side}`)
  }
  await phone.tap('确认')
  const entries = {
    姓名: '林夏',
    手机号: '13800000001',
    身份证号: '11010519491231002X',
    银行卡号: '6200000000000001',
  }
  for (const [title, text] of Object.entries(entries)) await phone.type(`请输入您的${title}`, text)
  await phone.type('请输入银行名称', '澜枫银行')
  await phone.tap('请选择')
  await phone.tap('开始日期')
  await page.getByRole('slider', { name: '年' }).press('ArrowDown')
  await phone.tap('确定')

  const answerTooLate = async (route: Route) => {
    await route.fetch()
    await route.fulfill({ status: 504 })
  }
  await page.route('**/apply_records', answerTooLate, { times: 1 })
  await phone.tap('确认')
  await phone.find('请求失败')
  await refuseOnce(phone, '**/contract_url?**', '签约服务繁忙')
  await phone.tap('确认')
  await phone.find('签约服务繁忙')
  await phone.tap('确认')
  await page.frameLocator('iframe').getByText('签署合同').tap()
  await page.frameLocator('iframe').getByText('已签署').waitFor()
  expect(applications).toMatchObject([{ bank_no: entries.银行卡号, id_card_front: '1', id_card_back: '2' }])
  // A lone start in the future has become the end.
  const [{ id_card_start_time: start, id_card_end_time: end }] = applications as [Record<string, string>]
  expect(parseInt(end!) - parseInt(start!)).toBe(1)
  await page.getByLabel('返回').filter({ visible: true }).tap()
  await page.waitForURL('**/pages/home/index')

  await phone.open(home)
  await phone.tap('查看协议')
  await page.frameLocator('iframe').getByText('已签署').waitFor()
})

test('who comes back from the contract unsigned is sent there again only by a tap', async () => {
  const phone = await openAs('13800000093', { toCards: true })
  await phone.open(home)
  await phone.page.frameLocator('iframe').getByText('签署合同').waitFor()
  await phone.back()
  await phone.find('申请成为分销员')
  await phone.settle()
  expect(phone.page.url()).toContain(home)

  await phone.tap('我已阅读并同意')
  await phone.tap('申请成为分销员')
  await phone.page.frameLocator('iframe').getByText('签署合同').waitFor()
})

test('a withdrawal to a new card lowers the balance and stands in the records', async () => {
  const phone = await openAs('13800000004', { toCards: true })
  const { page } = phone
  const addresses: string[] = []
  page.on('framenavigated', (frame) => addresses.push(frame.url()))
  await phone.open(home)
  const balance = Number(await page.getByText('可提现(元)').locator('xpath=following-sibling::*').innerText())
  await phone.tap('去提现')
  await phone.type('0.00', '100')
  await phone.tap('到账银行卡')
  await phone.tap('添加银行卡')
  await phone.type('请输入您的银行卡号', '6200000000007777')
  await phone.type('请输入银行名称', '西湖银行')
  await phone.tap('保存')
  await phone.find('************7777')
  await phone.tap('选择西湖银行')
  await phone.find('(7777)')
  await phone.tap('确认提现')
  await phone.tap('确定')
  await exactly(phone, (balance - 100).toFixed(2)).waitFor()
  await phone.tap('收支记录')
  await phone.find('提现至西湖银行（7777）')
  expect(addresses.join()).not.toContain('7777')
})

test('a distributor sees the commission without its totals, and before it is known how it is paid', async () => {
  const phone = await openAs('13800000004', { toCards: true })
  await refuseOnce(phone, '**/query_chinaums')
  await phone.page.route('**/overview_statistics*', (route) => route.fulfill({ json: null }))
  await phone.open(home)
  await phone.find('我的战绩')
  expect(await exactly(phone, '-').count()).toBe(2)
  await phone.tap('去提现')
  await phone.find('到账银行卡')
})

test('the chosen card is changed and removed, and no other takes its place unasked', async () => {
  const phone = await openAs('13800000004', { toCards: true })
  await phone.open('/subpackages/distribution/pages/distribution-bankcard/index')
  await phone.tap('选择澜枫银行')
  await phone.tap('到账银行卡')
  await phone.tap('************0004')
  await phone.type('请输入您的银行卡号', '6200000000005555')
  await phone.tap('保存')
  await phone.find('************5555')
  await phone.settle()
  await phone.tap('************5555')
  await phone.tap('删除银行卡')
  await phone.tap('确定')
  await phone.find('添加银行卡')
  await phone.page.getByText('************5555').waitFor({ state: 'detached' })
  await phone.back()
  await phone.find('请选择银行卡')
})
