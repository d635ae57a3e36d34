/** @jest-environment node */
import { activities, activityIds } from './activities/records/activities'
import { afterSales, nextAfterSaleId } from './after-sale/records/afterSales'
import { allOf } from './after-sale/records/refunds'
import { cartLinesOf } from './checkout/records/cart'
import { dayText, minutes, momentOf, timeText } from './clock'
import { authorOf } from './content/records/authors'
import { commentsOn, repliesTo } from './content/records/comments'
import { notes } from './content/records/notes'
import { topicById, topics } from './content/records/topics'
import { couponBalanceOf } from './coupons/records/balanceCoupons'
import { couponRuleIds } from './coupons/records/couponRuleIds'
import { couponRuleById, couponRules } from './coupons/records/couponRules'
import { claimCoupon, couponsOf, couponStatusOf, issueCoupons } from './coupons/records/coupons'
import { createMall } from './createMall'
import { categories, categoryById } from './goods/records/categories'
import { allGoods, goodsById, goodsIdOf, productById, products } from './goods/records/goods'
import { productIds } from './goods/records/productIds'
import { virtualCategories } from './goods/records/virtualCategories'
import { invoiceOfOrder, invoiceOrder } from './invoices/records/invoices'
import { hotWords } from './mall/pages/parts/hotWords'
import { memberIds } from './member/memberIds'
import { addMember, memberById, members, openSession } from './member/members'
import { guides } from './merchants/records/guides'
import { merchantById, merchants } from './merchants/records/merchants'
import { describeMergedPayment } from './orders/describeOrder'
import type { OrderDraft, OrderLine } from './orders/records/order'
import { cancelOrder, orders, placeOrders, receiveOrder } from './orders/records/orders'
import { line, seedOrder } from './orders/records/seedOrder'
import { payReceipt } from './payment/records/paymentReceipts'
import { thingFile } from './pictures/render'
import { split } from './pictures/rooms'
import { balanceOf } from './points/records/ledger'
import { cartPromotions } from './promotions/records/cartPromotions'
import { groupById, groupIds, groupRuleIds, groupStatusOf } from './promotions/records/groupBuying'
import { priceOf } from './promotions/records/priceOf'
import { onTheWire } from './wire'

const mall = createMall()
const linXia = memberById(1)
const cash = 'CHINA_UMS_WECHAT_APP_PAY'
const teddy = goodsById(goodsIdOf(productIds.teddy))

const belongings = () => ({
  stock: teddy.stock,
  points: balanceOf({ memberId: 1, subsiteId: 1 }, 'points'),
  coupons: couponsOf(1, 'ENABLED').length,
  card: balanceOf({ memberId: 1, subsiteId: 1 }, 'storedValue'),
  couponBalance: couponBalanceOf(1),
})

afterEach(() => jest.restoreAllMocks())

test('ids are unique, and every record that another one names exists', () => {
  for (const records of [
    members,
    merchants,
    allGoods,
    couponRules,
    cartPromotions,
    orders,
    notes,
    activities,
  ]) {
    const ids = records.map(({ id }) => id)
    expect(ids.filter((id, index) => ids.indexOf(id) !== index)).toEqual([])
  }
  Object.values(productIds).forEach(productById)
  Object.values(couponRuleIds).forEach(couponRuleById)
  for (const { productIds: named } of [...cartPromotions, ...virtualCategories, ...notes])
    named.forEach(productById)
  for (const { merchantId } of [...allGoods, ...guides, ...notes]) if (merchantId) merchantById(merchantId)
  for (const { categoryId } of products) categoryById(categoryId)
  for (const { memberId } of guides) memberById(memberId)
  for (const note of notes) note.topicIds.forEach(topicById)
})

test('who is answered in a comment has spoken before', () => {
  const answers = notes
    .flatMap(({ id }) => commentsOn(id))
    .flatMap((comment) => {
      const talk = [...repliesTo(comment.id), comment]
      return talk.map(({ answeredId, text }, place) => ({ answeredId, text, before: talk.slice(place + 1) }))
    })
    .filter(({ answeredId }) => answeredId)
  expect(answers.length).toBeGreaterThan(10)
  const isOutOfTheBlue = ({ answeredId, before }: (typeof answers)[number]) =>
    !before.some(({ authorId }) => authorId === answeredId)
  expect(answers.filter(isOutOfTheBlue).map(({ text }) => text)).toEqual([])
})

test('every thing that a record shows has a picture', () => {
  const authors = members.map(({ id }) => authorOf(id))
  const text = JSON.stringify([
    authors,
    merchants,
    categories,
    allGoods,
    couponRules,
    topics,
    notes,
    activities,
  ])
  const things = new Set(
    [...text.matchAll(/things?=([^&"]+)/g)].flatMap((match) => split(decodeURIComponent(match[1]!))),
  )
  expect(things.size).toBeGreaterThan(100)
  const isMissing = (thing: string) => {
    try {
      return !thingFile(thing)
    } catch {
      return true
    }
  }
  expect([...things].filter(isMissing)).toEqual([])
})

test.each([
  ['flashRunning', {}, 'TIMELIMIT', 99],
  ['flashComing', {}, 'SALES', 329],
  ['flashOver', {}, 'SALES', 69],
  ['flashSoldOut', {}, 'SALES', 59],
  ['twoOpenGroups', {}, 'SALES', 79],
  ['twoOpenGroups', { way: 'group' }, 'GROUP_BUYING', 49],
  ['presaleFullPayment', {}, 'PRESALE', 398],
  ['memberPrice', { levelId: 1 }, 'SALES', 200],
  ['memberPrice', { levelId: 2 }, 'MEMBER', 180],
] as const)('%s, bought by %j, has the %s price', (name, buyer, type, value) => {
  expect(priceOf(goodsById(goodsIdOf(productIds[name])), buyer)).toMatchObject({ type, value })
})

test('an order that is paid in part and expires gives everything back', async () => {
  const [coupon] = issueCoupons(1, couponRuleIds.stackable)
  const before = belongings()
  const draft = {
    lines: [line(productIds.teddy, 2)],
    couponIds: [coupon!.id],
    couponDiscount: 10,
    points: 100,
    pointDiscount: 1,
  }
  const {
    receipt,
    orders: [order],
  } = placeOrders(1, [draft], { minimumCash: 100 })
  payReceipt(receipt, 'BALANCE_COUPON_PAY', 60.1)
  expect(() => payReceipt(receipt, 'BALANCE_CARD', 27)).toThrow('支付金额有误')
  payReceipt(receipt, 'BALANCE_CARD', 26.9)
  expect(belongings()).toEqual({
    stock: 198,
    points: 2580,
    coupons: before.coupons - 1,
    card: 473.1,
    couponBalance: 26.4,
  })

  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes(31))
  await mall.request('/api/subsites')
  expect(order!.status).toBe('cancelled')
  expect(belongings()).toEqual(before)
  expect(() => payReceipt(receipt, cash)).toThrow('订单已关闭')
})

test('orders are paid together and once; one is refunded alone, and one earns points', () => {
  const before = belongings()
  const drafts = [{ lines: [line(productIds.teddy)] }, { lines: [line(productIds.weighed, 1500)] }]
  const {
    receipt,
    orders: [toy, fruit],
  } = placeOrders(1, drafts)
  payReceipt(receipt, 'BALANCE_CARD')
  expect(() => payReceipt(receipt, cash)).toThrow('订单已支付')
  cancelOrder(toy!)
  expect(receiveOrder(fruit!)).toBe(147)
  expect(belongings()).toEqual({ ...before, card: before.card - 147, points: before.points + 147 })
  expect(() => cancelOrder(fruit!)).toThrow(expect.objectContaining({ code: 13000 }))
})

test.each([
  ['商品库存不足', { lines: [line(productIds.twoLeft, 2), line(productIds.twoLeft)] }],
  ['限购3件', { lines: [line(productIds.limitThree, 4)] }],
  ['起购', { lines: [line(productIds.minimumTwo)] }],
  ['已下架', { lines: [line(productIds.offShelf)] }],
  ['积分不足', { lines: [line(productIds.cheap)], points: 99_999 }],
  ['该团已满', { lines: [line(productIds.twoOpenGroups)], groupId: groupIds.full }],
])('an order refused with "%s" spends nothing, nor does the one beside it', (message, draft) => {
  const before = belongings()
  expect(() => placeOrders(1, [{ lines: [line(productIds.teddy)], points: 10 }, draft])).toThrow(message)
  expect(belongings()).toEqual(before)
})

test('a member is in a group once the order is paid', () => {
  const { receipt } = placeOrders(1, [
    { type: 'groupBuying', groupId: groupIds.open, lines: [line(productIds.twoOpenGroups)] },
  ])
  expect([receipt.amount, groupStatusOf(groupById(groupIds.open))]).toEqual([49, 'IN_PROGRESS'])
  payReceipt(receipt, cash)
  expect(groupStatusOf(groupById(groupIds.open))).toBe('SUCCESS')
})

test('a package is claimed as its coupons, up to its limit, and rules keep to time, stock and level', () => {
  expect(claimCoupon(linXia, couponRuleIds.packageOfThree).map(couponStatusOf)).toEqual(
    Array(3).fill('ENABLED'),
  )
  const refusals = {
    packageOfThree: '上限',
    coming: '还没到',
    ended: '已结束',
    soldOut: '领完',
    higherLevel: '等级',
    sold: '不支持',
  }
  for (const [name, message] of Object.entries(refusals))
    expect(() => claimCoupon(linXia, couponRuleIds[name as keyof typeof refusals])).toThrow(message)
})

test('ten minutes after the payment an order is on its way, unless something holds it', async () => {
  const { id } = addMember('13900000078')
  const sent: OrderDraft = { lines: [line(productIds.teddy)], delivery: { modeId: 1001 } }
  const { receipt, orders: placed } = placeOrders(id, [
    sent,
    { ...sent, delivery: { modeId: 1002 } },
    { ...sent, type: 'groupBuying', lines: [line(productIds.twoOpenGroups)] },
  ])
  payReceipt(receipt, cash)
  const watched = [...placed, seedOrder(id, 'paid', sent)]
  const paidAt = Date.now()
  async function statusesAfter(span: number) {
    jest.spyOn(Date, 'now').mockReturnValue(paidAt + span)
    await mall.request('/api/subsites')
    return watched.map(({ status }) => status)
  }

  expect(await statusesAfter(minutes(9))).toEqual(['paid', 'paid', 'paid', 'paid'])
  expect(await statusesAfter(minutes(11))).toEqual(['shipped', 'paid', 'paid', 'paid'])
  expect(placed[0]!.parcels).toMatchObject([{ status: '运输中', tracks: [{ text: '包裹已从杭州仓发出' }] }])
})

test('two orders that are paid together tell both remarks, the address of the one that is sent, and the invoice', () => {
  const { receipt, orders: placed } = placeOrders(addMember('13900000080').id, [
    { lines: [line(productIds.tulips)], remark: '下午来取' },
    { lines: [line(productIds.teddy)], remark: '放门口', delivery: { modeId: 1001, address: '文三路 1 号' } },
  ])
  const buyer = { type: 'PERSONAL', name: '周晴' } as const
  for (const order of placed) invoiceOrder(order, { buyer, content: 'PRODUCT_CATEGORY', awaits: order })
  expect(describeMergedPayment(receipt)).toMatchObject({
    remark: '下午来取；放门口',
    address: '文三路 1 号',
    invoiceContent: 'PRODUCT_CATEGORY',
  })
})

test('what was added to an order for little money is not bought again with it', async () => {
  const member = addMember('13900000081')
  const added = { goodsId: goodsIdOf(2232), quantity: 1, price: { type: 'PRESENT', value: 9.9 } } as const
  const order = seedOrder(member.id, 'received', { lines: [line(productIds.bodyLotion), added] })
  const headers = { userSession: openSession(member) }
  await mall.request(`/api/orders/${order.id}/rebuy`, { method: 'POST', headers })
  expect(cartLinesOf(member.id, 1).map(({ goods }) => goods.product.id)).toEqual([productIds.bodyLotion])
})

test('nobody is offered the group that they are in', async () => {
  const path = `/GROUP-BUYING/front/group_buying_proucuts/un_process?group_buying_rule_id=${groupRuleIds.twelveOpen}`
  const offeredTo = async (memberId: number) => {
    const headers = { userSession: openSession(memberById(memberId)) }
    return (await (await mall.request(path, { headers })).json()).total_num
  }
  expect([await offeredTo(memberIds.suXiaoman), await offeredTo(memberIds.guBei)]).toEqual([12, 11])
})

test('an invoice covers only what the member keeps', async () => {
  const lines = [line(productIds.teddy), line(productIds.cheap), line(productIds.coffeeGiftBox)]
  const order = seedOrder(addMember('13900000079').id, 'received', { lines })
  const [toy, cheap, coffee] = order.lines
  async function giveBack(returned: OrderLine) {
    const now = Date.now()
    const application = { id: nextAfterSaleId(), pictures: [], appliedAt: now, nextStepAt: now }
    afterSales.push({ ...application, order, chosen: allOf([returned]), type: 'REFUND', status: 'REFUNDING' })
    await mall.request('/api/subsites')
  }

  await giveBack(cheap!)
  const first = invoiceOrder(order, { buyer: { type: 'PERSONAL', name: '周晴' }, takes: 0 })
  expect(first.amount).toBe(toy!.amount + coffee!.amount)
  await giveBack(toy!)
  expect([first.status, invoiceOfOrder(order)!.amount]).toEqual(['RED_FLUSHED', coffee!.amount])
  await giveBack(coffee!)
  expect(invoiceOfOrder(order)!.status).toBe('RED_FLUSHED')
})

test('an activity offers days gone by only when it has no others', async () => {
  async function pastDaysOf(id: number) {
    const answer = await mall.request(`/AFFILIATE-MARKETING/public/mall_activities/${id}/round_dates`)
    const dates: { end_date: string }[] = await answer.json()
    return dates.filter((date) => date.end_date < dayText()).length
  }
  expect([await pastDaysOf(activityIds.forMoney), await pastDaysOf(activityIds.over)]).toEqual([0, 2])
})

test('a new member has nothing of the others', async () => {
  const headers = { userSession: openSession(addMember('13900000077')) }
  const ask = async (path: string) => (await mall.request(path, { headers })).json()
  expect(await ask('/api/v3/orders/mine')).toMatchObject({ total_num: 0 })
  expect(await ask('/api/favorites/mine')).toMatchObject({ total_num: 0 })
  expect(await ask('/WEB-API/front/messages/mine/unread_quantity')).toEqual([])
  expect(await ask('/NUBRA-ORDER/front/orders/5002/packages')).toMatchObject({ code: 404 })
})

test.each([1, 2, 3])('each word that the search proposes in mall %i finds a shop', async (subsiteId) => {
  const headers = { subsiteid: String(subsiteId) }
  const ask = async (path: string) => (await mall.request(path, { headers })).json()
  const answers: { name: string }[][] = await Promise.all(
    ['recent_activities', 'hot_products'].map((list) => ask(`/NUBRA-SEARCH/public/${list}`)),
  )
  const shopWords: { word: string; config: string | null }[] = await ask('/WEB-API/front/hot_word')
  const words = [
    ...hotWords.filter(({ operator }) => !operator).map(({ title }) => title),
    ...shopWords.filter(({ config }) => !config?.includes('linkParams')).map(({ word }) => word),
    ...answers.flat().map(({ name }) => name),
  ]
  const found = await Promise.all(
    words.map((word) =>
      ask(`/NUBRA-SEARCH/public/merchants?subsite_id=${subsiteId}&keyword=${encodeURIComponent(word)}`),
    ),
  )
  expect(words.filter((_, index) => !found[index].total_num)).toEqual([])
})

test('each mall has its own look', async () => {
  const modeOf = async (asked: typeof mall) =>
    JSON.parse((await (await asked.request('/WEB-API/front/theme_style')).json()).config).styleMode
  expect([await modeOf(createMall({ simplicity: true })), await modeOf(mall)]).toEqual([1, 0])
})

test('times are those of China, and the wire has null for what is absent', () => {
  const moment = Date.parse('2025-03-01T17:30:00Z')
  expect([timeText(moment), momentOf(dayText(moment))]).toEqual(['2025-03-02 01:30:00', moment - minutes(90)])
  expect(onTheWire({ picUrl: undefined, rows: [{ isNew: false }] })).toEqual({
    pic_url: null,
    rows: [{ is_new: false }],
  })
})

test('the member centre and the list of purchases tell the same sum', async () => {
  const headers = { usersession: openSession(linXia) }
  const ask = async (path: string) => (await mall.request(path, { headers })).json()
  const { current_sale_amount: amount } = await ask(
    '/MEMBER-CENTER/front/membership_card_levels/mine/upgrade_info',
  )
  const all = 'start_time=1990-01-01&end_time=9999-12-12'
  expect(await ask(`/MEMBER-BENEFITS/front/consumption_records/mine/amount?${all}`)).toEqual({ amount })
})
