import type { Phone } from '../scripts/phone'
import { openApp } from './support/openApp'

const isThere = (phone: Phone, text: string) => phone.page.getByText(text).isVisible()

test('a topic that was opened from a topic leaves the first one as it was', async () => {
  const phone = await openApp('/subpackages/topic/index?id=101')
  await phone.find('花与香')
  await phone.tap('更多')
  await phone.find('今日推荐')
  await phone.back()
  await phone.find('花与香')
  expect(await isThere(phone, '今日推荐')).toBe(false)
})

test('of two malls in quick turn, the page of the first never shows', async () => {
  const phone = await openApp()
  const { page } = phone
  await page.route('**/page/type/storePage?*', async (route) => {
    if (route.request().headers().subsiteid === '2') await page.waitForTimeout(1000)
    await route.continue()
  })
  await page.evaluate(() => {
    const titles = new Set<string>()
    Object.assign(window, { titles })
    new MutationObserver(() => {
      titles.add(document.querySelector('h1, [role="heading"]')?.textContent ?? '')
    }).observe(document, { subtree: true, childList: true, characterData: true })
  })

  await phone.tap('菜单')
  await phone.find('苏州澜枫中心')
  // The menu goes with the first mall's page: the second tap comes before that.
  await page.evaluate(() => {
    for (const mall of ['滨江澜枫天地', '苏州澜枫中心'])
      document.querySelector<HTMLElement>(`[aria-label="${mall}"]`)!.click()
  })
  await page.waitForTimeout(2500)
  await phone.settle()
  const titles = await page.evaluate(() => Array.from((window as unknown as { titles: Set<string> }).titles))
  expect(titles).toContain('苏州澜枫中心')
  expect(titles).not.toContain('滨江澜枫天地')
})

test('the tab bar leads to the tab pages, which stay as the member left them', async () => {
  const phone = await openApp()
  const selected = phone.page
    .getByRole('tab', { name: /^(首页|商城)$/, selected: true })
    .filter({ visible: true })
  expect(await selected.innerText()).toBe('首页')
  await phone.scroll(600)
  await phone.page.waitForTimeout(500)
  const place = await (await phone.find('人气品牌')).boundingBox()

  await phone.tap('商城')
  await phone.find('逛逛分类')
  expect(await selected.innerText()).toBe('商城')
  await phone.tap('首页')
  expect(await (await phone.find('人气品牌')).boundingBox()).toEqual(place)
})

test('the second mall asks visitors to register, and the third shows its advert once a day', async () => {
  const phone = await openApp()
  await phone.tap('菜单')
  await phone.tap('滨江澜枫天地')
  await phone.tap('注册有礼')
  await phone.page.waitForURL('**/login-choice/index')
  await phone.back()
  await phone.tap('菜单')
  await phone.tap('苏州澜枫中心')
  await phone.tap('活动推荐')
  await phone.page.waitForURL('**/topic/index?id=102*')
  await phone.open('/pages/home/index')
  await phone.page.waitForTimeout(2000)
  expect(await phone.page.getByLabel('活动推荐').count()).toBe(0)
})

test('a title that lies over a page covers neither the tabs that stick to its top nor a switch of pages', async () => {
  const phone = await openApp()
  await phone.page.route('**/front/page/**', async (route) => {
    const response = await route.fetch()
    const bar = String.raw`\"navigationBar\":{`
    const body = (await response.text()).replace(
      bar,
      String.raw`${bar}\"navigationBarPosition\":\"absolute\"`,
    )
    await route.fulfill({ response, body })
  })
  await phone.open('/subpackages/topic/index?id=260')
  await phone.scroll(800)
  await phone.settle()
  const place = await phone.page.getByRole('tab', { name: '推荐' }).boundingBox()
  expect(place?.y).toBeGreaterThanOrEqual(44)

  await phone.open('/subpackages/aggregation/index?id=201')
  await phone.tap('滨江店')
  await phone.find('这个周末')
})
