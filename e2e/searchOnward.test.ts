/*
 * Follows search results onward to merchants, activities, products and the cart, and checks on
 * return that the lists are as they were left. Arriving means that the address has changed and the
 * page has settled; the address's query then tells what was handed over. To prove that a list was
 * kept, its queries are watched from the moment it is complete, and none may follow.
 */
import type { Phone } from '../scripts/phone'
import { watchQueries } from './support/listen'
import { openApp, takeTroubles } from './support/openApp'

const tab = ({ page }: Phone, name: string) => page.getByRole('tab', { name, exact: true })

/**
 * Gives back the query of the page reached, in which each value is a string, so ids are compared
 * as '1' and not 1.
 */
async function arrive(phone: Phone, route: string) {
  await phone.page.waitForURL(`**${route}/index*`)
  await phone.settle()
  return Object.fromEntries(new URL(phone.page.url()).searchParams)
}

async function goBack(phone: Phone, route: string) {
  await phone.back()
  await arrive(phone, route)
}

/**
 * Climbs from the heading to the nearest element around it that also holds a 更多. The page has
 * several such links, and this finds the one of the same block.
 */
async function openSavings() {
  const phone = await openApp('/pages/home/index', { member: true })
  await phone.page
    .getByText('本周逛什么')
    .locator('xpath=ancestor::*[.//*[text()="更多"]][1]')
    .getByText('更多')
    .tap()
  await arrive(phone, '/topic')
  return phone
}

beforeEach(takeTroubles)

test('a word leads to a merchant and to the activities, and the results wait', async () => {
  const phone = await openApp('/pages/home/index')
  await phone.tap('搜索')
  await phone.find('常用功能')
  await phone.type('搜索内容', '澜屿')
  await phone.page.keyboard.press('Enter')
  await arrive(phone, '/search-result-dimension')
  // Watched from here, after the first results have come: what is recorded later would be a
  // reload.
  const searches = watchQueries(phone, /NUBRA-SEARCH\/public\/merchants/)

  await phone.page
    .getByRole('link', { name: /澜屿咖啡/ })
    .first()
    .tap()
  expect(await arrive(phone, '/merchant')).toMatchObject({ subsiteId: '1', bizId: expect.any(String) })
  await goBack(phone, '/search-result-dimension')
  await tab(phone, '活动').tap()
  await arrive(phone, '/mall-activity')
  await goBack(phone, '/search-result-dimension')

  // The tab 活动 opens a page of its own, so the results below still stand on 品牌.
  expect(await tab(phone, '品牌').getAttribute('aria-selected')).toBe('true')
  expect(searches).toEqual([])
  expect(takeTroubles()).toEqual([])
})

test("a brand's counter opens its merchant, and its goods their product", async () => {
  const phone = await openSavings()
  await phone.tap('澜屿咖啡')
  await tab(phone, '专柜').tap()
  await phone.tap('商场导航')
  await arrive(phone, '/url-link-page')
  await goBack(phone, '/search-result')
  await phone.tap('距离最近')
  expect(await arrive(phone, '/merchant')).toHaveProperty('bizId')
  await goBack(phone, '/search-result')
  await phone.page.getByRole('link', { name: /^￥/ }).first().tap()
  await arrive(phone, '/product-detail')
  await phone.find('立即购买')
  expect(takeTroubles()).toEqual([])
})

test("what is added from a promotion's goods lies in the cart, which leads back to them", async () => {
  const phone = await openSavings()
  await phone.tap('面包任选')
  await phone.find('39元3件')
  await phone.tap('加入购物车：黄油可颂')
  await phone.find('添加成功')
  await phone.tap('去购物车')
  await arrive(phone, '/my-carts')
  await phone.find('黄油可颂')
  // The link back is a neighbour of the promotion's text, and is reached through their common
  // parent.
  await phone.page.getByText('面包 39 元任选 3 件').locator('..').getByRole('link').tap()
  expect(await arrive(phone, '/search-result')).toMatchObject({ rewardType: '11' })
  await phone.find('距活动结束仅剩')
  expect(takeTroubles()).toEqual([])
})

test('weighed goods step by their weight, and the list is as it was after a look at the product', async () => {
  const phone = await openApp('/pages/home/index', { member: true })
  await phone.tap('全部分类')
  await phone.tap('今日好价')
  await phone.settle()
  const row = phone.page.getByRole('link', { name: '智利车厘子' }).last()
  // The row may lie far down a list that grows while it is scrolled. After 20 turns of 400 the
  // loop gives up, and the wait below reports the missing row.
  for (let turn = 0; turn < 20 && !(await row.isVisible()); turn++) await phone.scroll(400)
  // Half a kilogram has been in her cart before.
  await row.getByText('0.5kg', { exact: true }).waitFor()
  // Less than the smallest weight takes the goods out, and the button 0.5kg起购 appears in place of
  // the amount. Tapping it puts 0.5kg in again, and one step more makes 1kg.
  await row.getByRole('button', { name: '减少' }).tap()
  await row.getByText('0.5kg起购').tap()
  await row.getByText('0.5kg', { exact: true }).waitFor()
  await row.getByRole('button', { name: '增加' }).tap()
  await row.getByText('1kg', { exact: true }).waitFor()
  await phone.settle()
  // Brought into view before it is measured; otherwise the tap on the price would scroll the list,
  // and the place would differ on return.
  await row.scrollIntoViewIfNeeded()
  const place = await row.boundingBox()

  const reloads = watchQueries(phone, /catalogs|public\/products\?.*navigation_category_id/)
  await row.getByText('￥').first().tap()
  await arrive(phone, '/product-detail')
  await phone.find('立即购买')
  await goBack(phone, '/category')
  // The same place on the screen means that the scroll position has survived, and no reload that
  // the list was not built again.
  expect(await row.boundingBox()).toEqual(place)
  expect(reloads).toEqual([])
  expect(takeTroubles()).toEqual([])
})
