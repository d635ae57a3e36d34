import { memberIds } from '../sample-mall/member/memberIds'
import { addMember, memberById, smsCode } from '../sample-mall/member/members'
import type { Phone } from '../scripts/phone'
import { openAppAs } from './support/logIn'
import { openApp } from './support/openApp'
import { refuseOnce } from './support/refuse'

const pages = '/subpackages/my-profile/pages'

async function openSettingsAs(mobile: string) {
  const phone = await openAppAs(mobile)
  await phone.open('/subpackages/my-profile/index')
  return phone
}

async function confirmPicker(phone: Phone) {
  await phone.tap('确认')
  await phone.page.getByText('确认', { exact: true }).waitFor({ state: 'detached' })
}

let numbers = 0
const newNumber = () => String(13700000000 + numbers++)

test('a member completes the profile once, and is rewarded once', async () => {
  const phone = await openSettingsAs(addMember(newNumber()).mobile)
  const { page } = phone
  const saved: unknown[] = []
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().includes('/mine/info'))
      saved.push(request.postDataJSON())
  })
  await phone.tap('完善信息')
  await phone.find('完善会员资料尊享更多会员权益')
  await phone.type('姓名', '周晓')
  await phone.tap('证件类型')
  await confirmPicker(phone)
  await phone.tap('地区')
  await phone.find('西湖区')
  await page.getByLabel('第1级地区').press('ArrowDown')
  await phone.find('姑苏区')
  await confirmPicker(phone)
  await phone.tap('爱好')
  await phone.tap('咖啡')
  await phone.tap('骑行')
  await phone.tap('确定')
  await page.waitForURL('**/my-profile-editor/**')

  await phone.type('证件号码', '330106199311020019')
  await phone.tap('确定')
  await phone.find('该证件号码已被其他会员使用')
  await page.getByText('该证件号码已被其他会员使用').waitFor({ state: 'detached' })
  await phone.type('证件号码', '11010519491231002X')
  expect(await page.getByLabel('证件号码').inputValue()).toBe('110 105 19491231 002X')
  for (const row of ['性别：女', '生日：1949-12-31', '地区：江苏省 苏州市 姑苏区', '爱好：咖啡 骑行'])
    await phone.find(row)

  // Only the claim of the reward is repeated: the profile is saved.
  await refuseOnce(phone, '**/member_reward', '奖励正在准备中')
  await phone.tap('确定')
  await phone.find('奖励正在准备中')
  expect(await page.getByText('完善信息成功').count()).toBe(0)
  await page.getByText('奖励正在准备中').waitFor({ state: 'detached' })
  await (await phone.find('确定')).dblclick()
  await phone.find('50积分')
  expect(saved).toHaveLength(2)
  expect(saved[1]).toMatchObject({ id_card_name: '周晓', id_card: '11010519491231002X', region_id: 320508 })
  expect(await page.getByText('恭喜您获得奖励').count()).toBe(1)
  await phone.tap('关闭')
  await page.waitForURL('**/my-profile/index')

  await phone.tap('完善信息')
  await phone.find('性别：女，不可修改')
  expect(await page.getByLabel('姓名').inputValue()).toBe('*晓')
  expect(await page.getByLabel('证件号码').isEditable()).toBe(false)
  expect(await page.getByText('完善会员资料尊享更多会员权益').count()).toBe(0)
})

test('a form that is older than what another phone has saved replaces none of it', async () => {
  const member = addMember(newNumber())
  const phone = await openSettingsAs(member.mobile)
  await phone.tap('完善信息')
  await phone.type('姓名', '周小')
  for (const field of ['证件类型', '地区']) {
    await phone.tap(field)
    await confirmPicker(phone)
  }
  await phone.type('证件号码', '110105199003070025')
  const told = { real_name: '周晓', id_card: '11010519491231002X', gender: 'WOMAN', birthday: '1949-12-31' }
  Object.assign(member, told)
  await phone.tap('确定')
  await phone.find('资料已更新，请核对')
  await phone.find('生日：1949-12-31，不可修改')
  expect(member).toMatchObject(told)
  expect(member.region_id).toBeUndefined()
  await phone.tap('确定')
  await phone.find('完善信息成功')
  expect(member).toMatchObject({ ...told, region_id: expect.any(Number) })
})

test('a registered member opens a card, at a second try where the network was lost', async () => {
  const member = addMember(newNumber())
  const phone = await openSettingsAs(member.mobile)
  await phone.open('/subpackages/create-member-card/index')
  await phone.tap('确定')
  await phone.find('请选择生日')
  await phone.type('姓名', '周晓')
  for (const field of ['性别', '生日']) {
    await phone.tap(field)
    await confirmPicker(phone)
  }
  await phone.page.route('**/mine/certification', (route) => route.abort(), { times: 1 })
  for (const step of ['确定', '点击页面重试']) await phone.tap(step)
  await phone.find('请检查网络设置并重试')
  for (const step of ['确定', '确定']) await phone.tap(step)
  await phone.find('会员信息保存成功~')
  expect(member).toMatchObject({
    real_name: '周晓',
    gender: 'MAN',
    birthday: '1990-01-01',
    cards: [{ subsite_id: 1 }],
  })
})

test('open orders keep an account open', async () => {
  const phone = await openApp(`${pages}/close-account/index`, { member: true })
  expect(await phone.page.getByRole('button', { name: '继续注销' }).isEnabled()).toBe(false)
  await phone.tap('同意注销协议')
  await phone.tap('继续注销')
  await phone.find('您账户下有未完成的订单或售后单，无法为您注销账户')
})

test('a member gives up what is left and closes the account', async () => {
  // A closed account's number cannot log in again.
  const member = Object.assign(memberById(memberIds.suXiaoman), { mobile: newNumber() })
  const phone = await openSettingsAs(member.mobile)
  for (const step of ['其它设置', '注销账户', '同意注销协议', '继续注销']) await phone.tap(step)
  await phone.find('您当前还有积分120，余额券50，您确认放弃吗？')
  await phone.tap('确定')
  await phone.tap('获取验证码')
  await phone.tap('确定')
  await phone.type('短信验证码', smsCode)
  await phone.page.getByText('我们将发送验证码').waitFor({ state: 'detached' })
  await phone.tap('确定')
  await phone.page.waitForURL('**/pages/member-center/index')
  expect(await phone.page.evaluate(() => localStorage.getItem('secure/member'))).toBeNull()
})
