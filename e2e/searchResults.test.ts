/*
 * Checks the result pages by what they ask of the mall as well as by what they show: words,
 * filters, sorting, paging, coupons, promotions, notes and sharing. Most tests do something on the
 * phone and compare the query that it causes, which `asked` catches. Some start from the home
 * page, others open a result page directly by its address, with or without a member logged in.
 * Words are typed into the box of the page in front, as pages left behind stay in the document.
 */
import type { Phone } from '../scripts/phone'
import { logIn } from './support/logIn'
import { openApp, takeTroubles } from './support/openApp'

const results = '/subpackages/search-result/index'
const member = { member: true }

/**
 * Earlier pages keep their own search box, so this takes the last visible one. It is looked up at
 * each use and thus follows the phone to a new page.
 */
const box = ({ page }: Phone) =>
  page.getByRole('textbox', { name: '搜索内容' }).filter({ visible: true }).last()
const tab = ({ page }: Phone, name: string) => page.getByRole('tab', { name, exact: true })

async function search(phone: Phone, word: string) {
  await box(phone).fill(word)
  await box(phone).press('Enter')
}

/** The query of the search for `subject` that an action causes. Blocks of the search page ask too, without a keyword. */
async function asked({ page }: Phone, action: () => Promise<unknown>, subject = 'products') {
  // The listener is set before the action, or a fast answer would be missed. It waits for the
  // answer and not just the request, so the next step finds the mall done with it. An action that
  // asks nothing fails by timeout.
  const [response] = await Promise.all([
    page.waitForResponse((each) => {
      const { pathname, searchParams } = new URL(each.url())
      return pathname.endsWith(`/public/${subject}`) && searchParams.has('keyword')
    }),
    action(),
  ])
  return Object.fromEntries(new URL(response.url()).searchParams)
}

const typesPage = (searchType: string, keyword = '') => {
  const searchOption = JSON.stringify([
    { key: 'goods', value: '商品' },
    { key: 'notes', value: '笔记' },
    { key: 'member', value: '用户' },
  ])
  // URLSearchParams escapes the JSON of the tabs and the keyword, so neither can break the
  // address.
  return `/subpackages/search-result-dimension/index?${new URLSearchParams({ searchType, keyword, searchOption })}`
}

beforeEach(takeTroubles)

test('from the home page a word arrives as it was typed, and goods are filtered', async () => {
  const phone = await openApp('/pages/home/index')
  await phone.tap('搜索')
  await phone.find('常用功能')
  await search(phone, 'H&M 100%')
  await phone.find('H&M 100% 专场#1')
  expect(await box(phone).inputValue()).toBe('H&M 100%')

  await asked(phone, () => search(phone, '茶'), 'merchants')
  await box(phone).fill('咖啡')
  // The word was typed but not sent; changing the tab takes it up.
  expect(await asked(phone, () => tab(phone, '商品').tap())).toMatchObject({ keyword: '咖啡' })
  await box(phone).fill('咖啡还没写完')
  // Opening the filter, unlike changing the tab, leaves the unfinished words alone: the filtered
  // search below still asks for 咖啡.
  await asked(phone, () => tab(phone, '筛选').tap())
  await phone.page.getByRole('button', { name: '品牌' }).tap()
  await phone.page.getByRole('checkbox', { name: '澜屿咖啡' }).tap()
  await phone.page.getByRole('button', { name: '价格' }).tap()
  await phone.type('最低价', '300')
  // The prices are entered the wrong way round and with a leading zero; the query is expected to
  // put them in order, 100 to 300.
  await phone.type('最高价', '0100')
  const filtered = { keyword: '咖啡', brand_ids: '1', min_price: '100', max_price: '300' }
  expect(await asked(phone, () => phone.tap('确定'))).toMatchObject(filtered)

  // A change of tab takes up what stands in the box, so the unfinished words have to go first.
  await box(phone).fill('咖啡')
  await asked(phone, () => tab(phone, '话题').tap(), 'topics')
  // Brand and prices outlast the visit to another tab.
  expect(await asked(phone, () => tab(phone, '商品').tap())).toMatchObject(filtered)
  await tab(phone, '筛选').tap()
  await phone.tap('重置')
  // Leaving without 确定 drops the reset, so the range is still there when the filter is opened
  // again.
  await phone.back()
  await phone.page.getByText('重置').waitFor({ state: 'hidden' })
  await tab(phone, '筛选').tap()
  await phone.find('¥100-300')
  expect(takeTroubles()).toEqual([])
})

test('a page that has failed is asked for again', async () => {
  const phone = await openApp(typesPage('goods'))
  await phone.find('手冲耶加雪菲')
  // Matches the second page of goods alone; the first has been shown before the route is set.
  const second = (url: URL) => url.pathname.endsWith('/products') && url.searchParams.get('page') === '2'
  await phone.page.route(second, (route) =>
    route.fulfill({
      status: 500,
      headers: { 'access-control-allow-origin': '*' },
      json: { message: '搜索太忙了' },
    }),
  )
  await phone.scroll(20_000)
  await phone.find('搜索太忙了')
  await phone.settle()
  // From here on the mall answers again, so the retry can succeed.
  await phone.page.unroute(second)
  // The event goes straight to the element, without the scrolling and the check for covering
  // elements that a tap brings.
  const again = await asked(phone, async () => (await phone.find('查看更多')).dispatchEvent('click'))
  // The failed page is asked for again, neither skipped nor begun anew at 1.
  expect(again.page).toBe('2')
})

test("in a category's results a word is sent at once, and suggestions lead to goods", async () => {
  const phone = await openApp(`${results}?categoryIds=12&categoryName=烘焙零食`)
  await phone.find('黄油可颂')
  expect(await asked(phone, () => tab(phone, '价格').tap())).toMatchObject({
    sort_type: '4',
    category_ids: '12',
  })
  expect(await asked(phone, () => tab(phone, '销量').tap())).toMatchObject({ sort_type: '1' })
  // The first tap on 价格 gave 4; coming back to it from 销量 gives 3, the other direction.
  expect(await asked(phone, () => tab(phone, '价格').tap())).toMatchObject({ sort_type: '3' })

  const query = await asked(phone, () => search(phone, '咖啡'))
  // A new word leaves the category but keeps the sorting. An absent category and an empty one
  // count as the same.
  expect([query.keyword, query.category_ids || '', query.sort_type]).toEqual(['咖啡', '', '3'])
  expect(await box(phone).inputValue()).toBe('咖啡')

  await phone.type('搜索内容', '风')
  await phone.find('轻薄风衣')
  // Going back closes the suggestions and not the page: the next word is typed into the same
  // results.
  await phone.back()
  await phone.page.getByText('轻薄风衣').waitFor({ state: 'hidden' })
  await phone.type('搜索内容', '风衣')
  expect(await asked(phone, () => phone.tap('轻薄风衣'))).toMatchObject({ keyword: '轻薄风衣' })
  expect(await box(phone).inputValue()).toBe('轻薄风衣')
  expect(takeTroubles()).toEqual([])
})

test("a word that names no brand takes the counters' tab away and shows its goods", async () => {
  const phone = await openApp(`${results}?keyword=澜屿咖啡`)
  await tab(phone, '专柜').tap()
  await phone.find('距离最近')
  expect(await tab(phone, '筛选').isDisabled()).toBe(true)
  await phone.page.getByRole('button', { name: '商场导航' }).first().tap()
  await phone.page.frameLocator('iframe').getByText('目的地 M101-L1').waitFor()
  await phone.back()
  await search(phone, '可颂')
  // The count below does not wait, so the new results must be there first.
  await phone.find('黄油可颂')
  expect(await tab(phone, '专柜').count()).toBe(0)
  expect(takeTroubles()).toEqual([])
})

test("a coupon's bar counts what has been added", async () => {
  const phone = await openApp(`${results}?couponRuleId=301&barCode=1019`, member)
  await phone.find('限时促销：以下商品可使用满100减20券')
  await phone.tap('加入购物车')
  // The coupon needs 100: 60.00 in the cart leaves 40 to buy, and the next addition passes the
  // mark.
  await phone.find('小计￥60.00')
  await phone.find('再买￥40可享受优惠')
  await phone.tap('加入购物车')
  await phone.find('已满足优惠券条件，下单可使用该券')
  expect(takeTroubles()).toEqual([])
})

test("another mall's fixed price opens once the member has changed to it", async () => {
  const phone = await openApp(`${results}?promotionRuleId=454&rewardType=11`)
  await phone.find('当前活动不适用您所在的门店')
  const query = await asked(phone, () => phone.tap('滨江澜枫天地'))
  // The search is made again for the mall changed to, with the promotion kept.
  expect(query).toMatchObject({ promotion_rule_id: '454', sub_site_id: '2' })
  await phone.find('150元2件')
  await phone.find('距活动结束仅剩')
  expect(takeTroubles()).toEqual([])
})

test('a member follows, stops following after a question, and likes a note', async () => {
  const phone = await openApp(typesPage('member', '苏小满'), member)
  const button = (name: string) => phone.page.getByRole('button', { name, exact: true })
  await button('关注').tap()
  await button('已关注').waitFor()
  await button('已关注').tap()
  await phone.find('确认不再关注吗')
  await button('确认').tap()
  await button('关注').waitFor()

  await asked(phone, () => tab(phone, '笔记').tap(), 'notes')
  await asked(phone, () => search(phone, '一杯手冲咖啡的三分钟'), 'notes')
  expect(await asked(phone, () => tab(phone, '热度').tap(), 'notes')).toMatchObject({ sort_type: 'HOTTEST' })
  // A second tap on 热度 takes the sorting off again, and the parameter is left out altogether.
  expect(await asked(phone, () => tab(phone, '热度').tap(), 'notes')).not.toHaveProperty('sort_type')
  // Within the note's link, the text made of digits alone is its number of likes, and tapping it
  // likes the note.
  const heart = phone.page.getByRole('link', { name: '一杯手冲咖啡的三分钟' }).getByText(/^\d+$/)
  const likes = Number(await heart.textContent())
  await heart.tap()
  await heart.getByText(String(likes + 1)).waitFor()
  expect(takeTroubles()).toEqual([])
})

test('the landing page follows its link to a mall, and to the search of all malls', async () => {
  const phone = await openApp('/pages/home/index')
  await Promise.all([
    phone.page.waitForRequest(
      (request) => request.url().includes('/platformSearchPage') && request.headers().subsiteid === '2',
    ),
    phone.open('/subpackages/search-dimension/index?pageType=platformPage&subsiteId=2'),
  ])
  await phone.find('常用功能')
  expect(takeTroubles()).toEqual([])
})

test('a distributor who logs in on the way may share, and a share is recorded also when it is called off', async () => {
  const phone = await openApp(`${results}?keyword=轻薄风衣`)
  await phone.find('¥699.00')
  // Counted once the price is shown, so that a missing button means a visitor may not share, and
  // not that the goods are still loading.
  expect(await phone.page.getByText('分享赚').count()).toBe(0)
  // A visitor who adds to the cart is sent to log in, and returns to these results as a
  // distributor.
  await phone.tap('加入购物车')
  await logIn(phone, '13800000004')

  await phone.tap('分享赚')
  await phone.find('去微信')
  const [record] = await Promise.all([
    phone.page.waitForRequest((each) => each.method() === 'POST' && each.url().includes('share_record')),
    phone.tap('关闭'),
  ])
  expect(record.postDataJSON()).toMatchObject({
    share_member_id: '4',
    product_id: '2261',
    goods_id: '2261101',
  })

  await tab(phone, '筛选').tap()
  await phone.page.getByRole('switch', { name: '分销商品' }).tap()
  // Query values are text, hence 'true' and not a boolean.
  expect(await asked(phone, () => phone.tap('确定'))).toMatchObject({ show_distribution: 'true' })
  expect(takeTroubles()).toEqual([])
})
