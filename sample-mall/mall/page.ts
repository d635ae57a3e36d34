import { type Domain, refuse, subsiteIdOf } from '../wire'
import { aggregationPage } from './pages/aggregation'
import { pageDocument, type PageDocument } from './pages/document'
import { guidePage } from './pages/guide'
import { homePage } from './pages/home'
import { links } from './pages/links'
import { lookbookPage } from './pages/lookbook'
import { memberCenterPage } from './pages/memberCenter'
import { platformPage } from './pages/platform'
import { pointsGiftsPage } from './pages/pointsGifts'
import { savingsPage } from './pages/savings'
import { searchPage } from './pages/search'
import { tabBar } from './pages/tabBar'
import { topicPage, topics } from './pages/topics'
import { type Subsite, subsites } from './subsite'

interface DecoratedPage {
  /** Of the page in the first mall; each further mall has its own. */
  id: number
  /** Without it, the page bears the name of its mall. */
  name?: string
  design: (subsite: Subsite) => PageDocument
}

const pagesByType: Record<string, DecoratedPage> = {
  storePage: { id: 11, design: homePage },
  platformPage: { id: 21, name: '澜枫商城', design: platformPage },
  memberCenterPage: { id: 31, name: '我的', design: memberCenterPage },
  tabBar: { id: 41, name: '', design: () => pageDocument({ blocks: [], tabBar }) },
  storeSearchPage: { id: 51, name: '搜索', design: searchPage },
  platformSearchPage: { id: 61, name: '搜索', design: searchPage },
}

const pagesById = [
  ...topics.map((topic) => ({
    id: topic.id,
    name: topic.name,
    subsiteIds: topic.subsiteIds,
    type: 'customPage',
    design: () => topicPage(topic),
  })),
  {
    id: 105,
    name: '逛街指南',
    subsiteIds: subsites.map(({ id }) => id),
    type: 'customPage',
    design: guidePage,
  },
  {
    id: 106,
    name: '澜枫画报',
    subsiteIds: subsites.map(({ id }) => id),
    type: 'customPage',
    design: lookbookPage,
  },
  {
    id: 120,
    name: '省钱攻略',
    subsiteIds: subsites.map(({ id }) => id),
    type: 'customPage',
    design: savingsPage,
  },
  {
    id: 140,
    name: '积分好礼',
    subsiteIds: subsites.map(({ id }) => id),
    type: 'customPage',
    design: pointsGiftsPage,
  },
  { id: 201, name: '双城漫游', subsiteIds: [1, 2], design: aggregationPage, type: 'aggregationPage' },
]

const lastModifyTime = '2025-03-01 10:00:00'

const record = (id: number, type: string, name: string, document?: PageDocument) => ({
  id,
  type,
  name,
  config: document ? JSON.stringify(document) : '',
  last_modify_time: lastModifyTime,
})

const pageById = (id: string) =>
  pagesById.find((known) => known.id === Number(id)) ?? refuse(404, '页面不存在或已下线', 404)

/** Shortcuts that float over pages: 0 goes to the top, 3 to the orders, 99 follows its own link. */
const floatingButtons = [
  { type: 0, visible: true, name: '回到顶部' },
  { type: 3, visible: true, name: '我的订单' },
  {
    type: 99,
    visible: true,
    name: '会员码',
    icon: { type: 'custom', picture: links.memberCode.picture },
    operator: links.memberCode.operator,
  },
]

/** What the app shows where the operator has designed nothing. */
const defaultPages: Record<string, () => PageDocument> = {
  'default-search-page.json': searchPage,
  'default-credit-products-list-page.json': () => pageDocument({ blocks: [] }),
  'default-electronic-bill.json': () => pageDocument({ blocks: [] }),
}

export const page: Domain = (mall) => {
  // No merchant has designed a page.
  mall.get('/WEB-API/front/merchant_pages/get_by_merchant_id', (context) => context.json(null))

  mall.get('/WEB-API/front/page/type/:type', (context) => {
    const type = context.req.param('type')
    const subsite = subsites.find(({ id }) => id === subsiteIdOf(context)) ?? refuse(404, '门店不存在', 404)
    const decorated = pagesByType[type]
    return context.json(
      decorated
        ? record(
            decorated.id + subsite.id - 1,
            type,
            decorated.name ?? subsite.subsite_name,
            decorated.design(subsite),
          )
        : record(0, type, ''),
    )
  })

  mall.get('/WEB-API/front/page/:id/subsites', (context) => {
    const { subsiteIds } = pageById(context.req.param('id'))
    return context.json(subsites.filter(({ id }) => subsiteIds.includes(id)))
  })

  mall.get('/WEB-API/front/page/:id', (context) => {
    const { id, type, name, design } = pageById(context.req.param('id'))
    return context.json(record(id, type, name, design(subsiteIdOf(context))))
  })

  mall.get('/content/global/json/:file', (context) => {
    const design = defaultPages[context.req.param('file')] ?? refuse(404, '文件不存在', 404)
    return context.json(design())
  })

  mall.get('/WEB-API/front/pop_up_ads', (context) => context.json([]))
  mall.get('/WEB-API/public/floating_action_button', (context) => context.json(floatingButtons))
}
