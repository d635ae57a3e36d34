import { openApp } from './support/openApp'

test('a member changes nickname and avatar, forgets the password, and logs in with a new one', async () => {
  const phone = await openApp('/subpackages/my-profile/index', { member: true })
  const { page } = phone
  await phone.tap('昵称')
  await phone.type('请输入昵称', '夏天_01')
  await phone.tap('保存')
  await phone.find('夏天_01')

  await phone.tap('头像')
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), phone.tap('访问相册')])
  await chooser.setFiles({ name: 'me.png', mimeType: 'image/png', buffer: await page.screenshot() })
  await page.locator('img[src*="/pictures/uploads/"]').waitFor()
  await page.waitForFunction(() =>
    /^http.+\/pictures\/uploads\/\d+$/.test(JSON.parse(localStorage.getItem('secure/member') ?? '').pic),
  )

  await phone.tap('退出登录')
  await page.waitForURL('**/pages/member-center/index')
  await phone.settle()
  expect(await page.getByText('夏天_01').count()).toBe(0)

  await phone.open('/subpackages/login/pages/login-choice/index')
  await phone.tap('密码登录')
  await phone.type('手机号', '13800000001')
  await phone.tap('忘记密码')
  await phone.tap('获取验证码')
  await phone.tap('确定')
  await phone.type('短信验证码', '123456')
  await phone.tap('下一步')
  await page.waitForURL('**/login-password-editor/**')
  await phone.type('重置登录密码', '246810')
  await phone.type('请再次输入密码', '246810')
  await phone.find('密码设置成功')
  await phone.type('密码', '246810')
  await phone.tap('登录/注册')
  await phone.tap('同意并登录')
  await page.waitForURL('**/pages/home/index')
})

test("a text that comes after its page takes up none of the browser's Backs", async () => {
  const phone = await openApp('/', { member: true })
  await phone.page.route('**/common_setting*', async (route) => {
    await phone.page.waitForTimeout(1000)
    await route.continue()
  })
  await phone.open('/subpackages/my-profile/pages/close-account/index')
  await phone.tap('《账户注销协议》')
  await phone.page.waitForURL('**/privacy-agreement/**')
  await phone.back()
  await phone.find('继续注销')
})
