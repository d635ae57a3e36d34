/*
 * Checks the search page by itself: suggestions that arrive too late, words with special
 * characters, the links of its discoveries, and a navigation bar laid over it. Two of the tests
 * step in between page and mall, one to delay an answer and one to alter the page's design.
 */
import { openApp, takeTroubles } from './support/openApp'

const field = '搜索内容'

test('a member searches: late suggestions stay away, and the words go and come back as they were typed', async () => {
  const phone = await openApp('/pages/home/index')
  const { page } = phone
  await phone.tap('搜索')

  const asked: (string | null)[] = []
  const keywordOf = (url: string) => new URL(url).searchParams.get('keyword')
  // Does nothing until the request for 花 is held below; from then on it lets that request go.
  let answerFirst = () => {}
  await page.route('**/keyword_recommendations*', async (route) => {
    const keyword = keywordOf(route.request().url())
    asked.push(keyword)
    if (keyword === '花') await new Promise<void>((resolve) => (answerFirst = resolve))
    await route.continue()
  })
  const isAsked = (keyword: string) => page.waitForRequest((request) => keywordOf(request.url()) === keyword)

  // The wait starts before the typing, or a quick request could slip by unseen.
  await Promise.all([isAsked('花'), phone.type(field, '花')])
  await phone.type(field, '云')
  await phone.find('云起书店')
  // The later word's suggestions are already shown, so this answer comes in out of turn and must
  // not replace them.
  answerFirst()
  await phone.settle()
  expect(await page.getByText('花间集').isVisible()).toBe(false)

  // Unescaped in a query, & would end the value, + would turn into a space and % would begin an
  // escape.
  const words = 'A&B 50%+C'
  await Promise.all([isAsked(words), phone.type(field, words)])
  await page.getByRole('textbox', { name: field }).press('Enter')
  await phone.find('没有找到相关品牌')
  await phone.back()
  await page.getByRole('button', { name: words }).waitFor()
  // One request for each word typed, and none for coming back to the page.
  expect(asked).toEqual(['花', '云', words])

  await phone.open('/subpackages/search-dimension/index')
  await page.getByRole('button', { name: words }).waitFor()
  expect(takeTroubles()).toEqual([])
})

test('what the search discovers opens: an activity on its page, and goods among the goods', async () => {
  const phone = await openApp('/subpackages/search-dimension/index')
  await phone.tap('绘本故事会')
  await phone.find('活动须知')
  await phone.back()
  await phone.page.getByRole('button').filter({ hasText: '热销' }).first().tap()
  await phone.page.getByRole('tab', { name: '商品', selected: true }).waitFor()
  expect(takeTroubles()).toEqual([])
})

test('a bar that lies over the page covers no search field, and neither do the suggestions', async () => {
  const phone = await openApp()
  await phone.page.route('**/page/type/*SearchPage*', async (route) => {
    const response = await route.fetch()
    const page = await response.json()
    // The design is JSON text inside the JSON answer, so it is parsed and written back separately.
    const design = JSON.parse(page.config)
    design.body.navigationBar = { navigationBarPosition: 'absolute' }
    await route.fulfill({ response, json: { ...page, config: JSON.stringify(design) } })
  })
  await phone.open('/subpackages/search-dimension/index')
  await phone.type(field, '云')
  await phone.find('云起书店')
  // Playwright taps an element if nothing else would receive the touch, so a field covered by bar
  // or suggestions fails here.
  await phone.tap(field)
})
