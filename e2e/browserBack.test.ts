import type { Phone } from '../scripts/phone'
import { anotherGesture } from './support/anotherGesture'
import { openApp } from './support/openApp'

/**
 * The browser's own Back skips what the app adds to the history without a touch, and no journey can press it. So from
 * here on, the app adds nothing.
 */
const touchNoMore = (phone: Phone) => phone.page.evaluate(() => void (history.pushState = () => undefined))

test('one Back after the other closes one page after the other', async () => {
  const phone = await openApp('/pages/member-center/index', { member: true })
  await phone.tap('全部积分')
  await phone.tap('积分说明')
  await touchNoMore(phone)
  for (const text of ['积分明细', '全部积分']) {
    expect(await phone.page.getByText(text).filter({ visible: true }).count()).toBe(0)
    await phone.back()
    await phone.find(text)
  }
})

test('each Back from a written note asks first', async () => {
  const phone = await openApp('/subpackages/content/pages/note-publish/index?mode=normal', { member: true })
  await phone.tap('标题')
  await phone.type('标题', '雨天的窗边座位')
  await touchNoMore(phone)
  const question = phone.page.getByText('放弃编辑')
  for (const state of ['visible', 'hidden', 'visible'] as const) {
    await phone.back()
    await question.waitFor({ state })
    await phone.find('标题')
    await anotherGesture(phone)
  }
})

test('Back closes a picture that has opened by itself after another Back', async () => {
  const phone = await openApp()
  for (const step of ['菜单', '滨江澜枫天地']) await phone.tap(step)
  await phone.find('注册有礼')
  // A Back that leaves the app must not find it there again.
  await phone.page.goto('about:blank')
  await phone.open('/subpackages/search-dimension/index')
  await phone.back()
  await touchNoMore(phone)
  await phone.find('注册有礼')
  await phone.back()
  await phone.page.getByRole('dialog', { name: '注册有礼' }).waitFor({ state: 'hidden' })
  await phone.find('菜单')
})
