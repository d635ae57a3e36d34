import type { Phone } from '../scripts/phone'
import { openApp } from './openApp'

const lists = '/subpackages/kit/lists/index'

test.each<[string, (phone: Phone) => Promise<unknown>]>([
  ['the finger', (phone) => phone.swipe('up')],
  ['the wheel', (phone) => phone.scroll(900)],
  ['the End key', (phone) => phone.page.keyboard.press('End')],
])('a list of three pages loads each page once with %s', async (_, moveOn) => {
  const phone = await openApp(`${lists}?show=pages`)
  const { page } = phone
  await phone.find('查看更多')
  while (!(await page.getByText('没有更多').isVisible())) {
    await moveOn(phone)
    await page.waitForTimeout(100)
  }
  await moveOn(phone)
  await phone.settle()
  expect(await page.getByText('已请求的页').innerText()).toBe('已请求的页：1、2、3')
})
