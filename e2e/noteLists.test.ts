import type { Phone } from '../scripts/phone'
import { listenToAnalytics, listenToCalls } from './support/listen'
import { logIn } from './support/logIn'
import { openApp } from './support/openApp'
import { refuseOnce } from './support/refuse'

const pages = '/subpackages/content/pages'
const member = { member: true }

/** Scrolls through a list whose second page fails once. Gives the pages that were asked for. */
async function scrollThrough(phone: Phone, path: RegExp, lastRow: string) {
  const sent = listenToCalls(phone)
  await refuseOnce(
    phone,
    ({ pathname, searchParams }) => path.test(pathname) && searchParams.get('page') === '2',
  )
  const last = phone.page.getByText(lastRow, { exact: true })
  for (let drags = 0; drags < 12 && !(await last.count()); drags++) {
    await phone.scroll(9000)
    await phone.settle()
  }
  await last.waitFor()
  return sent('GET', path).map(({ page }) => page)
}

test.each([
  ['the activities', ['热门话题'], /topic_activities$/, '下班去运动', ['2', '2', '3']],
  ['a ranking', ['热门话题', '把春天带回家'], /ranking$/, '叶', ['2', '2', '3', '4', '5']],
  ['the analysis', ['数据中心', '笔记分析'], /creator_data\/notes$/, '叶', ['2', '2', '3', '4']],
])(
  '%s: reached from the member centre, and a failed page is asked for again',
  async (_, taps, path, lastRow, asked) => {
    const phone = await openApp('/pages/member-center/index', member)
    for (const text of taps) {
      await phone.tap(text)
      await phone.settle()
    }
    expect(await scrollThrough(phone, path, lastRow)).toEqual(asked)
  },
)

test('a topic tells what is done on it, and has its further pages', async () => {
  const phone = await openApp(`${pages}/topic/index`, member)
  const told = listenToAnalytics(phone)
  await phone.open(`${pages}/topic/index?id=603`)
  await phone.tap('最热')
  await phone.tap('卧室里的白茶香')
  await phone.page.waitForURL('**/detail/index?id=7013*')
  await phone.back()
  await phone.find('最新')
  expect(await told('note_view_topic')).toMatchObject([{ note_topic: '把春天带回家' }])
  expect(await told('note_view_topic_click')).toMatchObject([
    { note_topic_type: 'HOTTEST' },
    { note_topic_type: 'NOTES', author_name: '林夏', click_note_id: 7013 },
  ])
  expect(await scrollThrough(phone, /topics\/603\/notes$/, '叶')).toEqual(['2', '2', '3'])
})

test('a draft is deleted only after "确认", and no other is skipped for it', async () => {
  const phone = await openApp(`${pages}/drafts/index`, member)
  const sent = listenToCalls(phone)
  await phone.tap('删除 周末的第一杯手冲')
  await phone.tap('取消')
  await phone.tap('删除 周末的第一杯手冲')
  await phone.tap('确认')
  await phone.page.getByText('周末的第一杯手冲').waitFor({ state: 'detached' })
  expect(sent('DELETE', /drafts\/7301$/)).toHaveLength(1)
  await scrollThrough(phone, /drafts\/mine$/, '新买的口红')
  await phone.find('一碗面的幸福')
})

test('a city is reached by its letter or by a search, and found places stay while the next word is asked for', async () => {
  const phone = await openApp(`${pages}/note-location/index?longitude=120.13&latitude=30.27`, member)
  const { page } = phone
  const sent = listenToCalls(phone)
  await phone.tap('选择城市 杭州市')
  await phone.tap('跳到 Z')
  const last = await (await phone.find('郑州')).elementHandle()
  await page.waitForFunction((city) => city!.getBoundingClientRect().bottom <= innerHeight, last)

  await phone.type('请输入', '北')
  await page.getByRole('radio', { name: '北京' }).tap()
  await phone.find('选择城市 北京市')
  expect(sent('GET', /districts$/)).toEqual([{ name: '北' }])
  await phone.find('没有找到相关地点')
  await phone.type('搜索地点', '博物')
  await phone.find('北京博物馆')
  expect(await page.getByText('杭州博物馆').count()).toBe(0)

  await page.route('**/by_keywords*', () => {})
  await Promise.all([page.waitForRequest('**/by_keywords*'), phone.type('搜索地点', '博物馆')])
  await phone.find('北京博物馆')
})

test.each([
  [`${pages}/data-center/index`, 'users/1', '账户概览'],
  [`${pages}/rank-list/index`, 'users/1', '总排行榜'],
  [`${pages}/rank-list/index`, 'creator_data/tops', '总排行榜'],
  [`${pages}/user-home/index?memberId=1`, 'users/1', '获赞/收藏'],
  [`${pages}/topic/index?id=601`, 'topics/601', '一杯手冲咖啡的三分钟'],
])('%s without %s says so, and nothing else, until another try brings it', async (route, call, content) => {
  const phone = await openApp('/pages/member-center/index', member)
  const calls = new RegExp(`/${call}(\\?|$)`)
  await phone.page.route(calls, (answer) => answer.fulfill({ json: null }))
  await phone.open(route)
  await phone.find('加载失败')
  expect(await phone.page.getByText(/尊敬的客人|0 篇/).count()).toBe(0)
  await phone.page.unroute(calls)
  await phone.tap('重新加载')
  await phone.find(content)
})

test.each([
  [`${pages}/note-location/index?longitude=120.13&latitude=30.27`, '**/place_around*', '没有找到相关地点'],
  [`${pages}/rank-list/index`, '**/creator_data/tops*', /0 篇/],
  [`${pages}/topic/index?id=601`, '**/topics/601/notes*', '0人参与'],
])('%s does not take a late list for an empty one', async (route, call, wrong) => {
  const { page } = await openApp('/pages/member-center/index', member)
  await page.route(call, () => {})
  await Promise.all([page.waitForRequest(call), page.goto(new URL(route, page.url()).href)])
  await page.getByLabel('加载中').or(page.getByText('加载中')).first().waitFor()
  expect(await page.getByText(wrong).count()).toBe(0)
})

test('the data centre checks again after a login', async () => {
  const phone = await openApp(`${pages}/data-center/index`)
  await logIn(phone, '13800000004')
  await phone.find('主页浏览人数')
})

test('a new member gets the hint, which leads away', async () => {
  const phone = await openApp('/pages/member-center/index')
  await phone.tap('数据中心')
  await logIn(phone, '13912340024')
  await phone.tap('跳过')
  await phone.find('新会员开卡')
  await phone.settle()
  await phone.open(`${pages}/data-center/index`)
  await phone.find('尊敬的客人：')
  await phone.tap('我知道了')
  await phone.page.waitForURL('**/pages/home/index')
})
