import { onDay } from '../../clock'
import { pictureOf } from '../../pictures/addresses'
import { type TillLine, type TillReceipt, tillReceipts } from './tillReceipts'

export const tillReceiptIds = {
  /** Four products, coupons, and five returns. */
  full: 1,
  printed: 2,
  commented: 3,
  allReturned: 4,
  invoiceRefused: 5,
  invoiceOnPage: 6,
  thin: 7,
  long: 8,
  /** From here on, 30 plain ones over a year. */
  firstPlain: 11,
  firstReturn: 51,
  /** Three that are nobody's yet: their codes earn points, or an invoice. */
  firstUnclaimed: 101,
}
const ids = tillReceiptIds

const line = (name: string, price: number, quantity = 1, discount?: number): TillLine => ({
  name,
  price,
  quantity,
  discount,
})

const coffee = { merchantId: 101, lines: [line('桂花燕麦拿铁', 32, 2, 6), line('海盐可颂', 18)] }
const clothes = { merchantId: 102, lines: [line('轻薄防风外套', 599, 1, 60), line('纯棉圆领T恤', 129, 2)] }
const flowers = { merchantId: 103, lines: [line('荷兰郁金香花束', 128)] }
const groceries = {
  merchantId: 114,
  lines: [
    line('丹东草莓 500g', 39.9, 2, 10),
    line('有机鲜牛奶 950ml', 22.8, 3),
    line('挪威三文鱼刺身', 88, 1, 8.8),
    line('手作全麦吐司', 16, 2),
  ],
}
const shirts = { merchantId: 102, lines: [line('纯棉圆领T恤', 129, 2)] }
const baskets = [coffee, flowers, groceries, shirts]

const seed = (id: number, daysAgo: number, receipt: Partial<TillReceipt> & { lines: TillLine[] }) =>
  tillReceipts.push({
    id,
    memberId: 1,
    subsiteId: 1,
    at: onDay(-daysAgo, `${11 + (id % 10)}:${10 + ((id * 7) % 50)}`),
    ...receipt,
  })

seed(ids.full, 1, {
  ...groceries,
  coupons: [
    { name: '鲜里集市满100减10', value: 10 },
    { name: '咖啡5元券', value: 5 },
  ],
})
seed(ids.printed, 2, { ...coffee, isPrinted: true })
seed(ids.commented, 3, {
  ...flowers,
  isPaidInCash: true,
  comment: {
    id: 1,
    scores: [
      { name: '商品质量', stars: 5 },
      { name: '服务态度', stars: 5 },
      { name: '购物环境', stars: 4 },
    ],
    content: '花很新鲜，店员帮忙搭配了颜色，还教了怎么养护，下次还来。',
    pictures: ['🌷', '💐'].map((things, index) => ({
      id: 9001 + index,
      url: pictureOf('photo', { things, width: 400, height: 400 }),
    })),
    reply: '谢谢您的喜欢！每周三有新花到店，欢迎再来坐坐。',
  },
})
seed(ids.allReturned, 4, { ...clothes, hasNoInvoicing: true })
seed(ids.invoiceRefused, 5, { ...coffee, invoiceObstacle: '该小票已在服务台开具纸质发票' })
seed(ids.invoiceOnPage, 6, {
  ...clothes,
  invoicePage: '/sites/invoice?code=XP000006&shop=102',
})
seed(ids.thin, 7, { lines: [line('店内消费', 45)], isThin: true, hasNoInvoicing: true })
seed(ids.long, 8, {
  merchantId: 128,
  lines: [
    line(
      '意大利进口头层小牛皮手工缝制大容量通勤托特包 秋冬限定焦糖色 附赠同色系可拆卸肩带、防尘袋与刻字服务礼盒装',
      1288,
      1,
      388,
    ),
  ],
})

for (let index = 0; index < 30; index++) {
  const { merchantId, lines } = baskets[index % baskets.length]!
  const subsiteId = index % 5 === 4 ? 2 : 1
  seed(ids.firstPlain + index, 9 + Math.round(index ** 2 * 0.38) + index, {
    subsiteId,
    merchantId: subsiteId * 100 + (merchantId % 100),
    lines,
  })
}

for (const [index, place] of [0, 1, 1, 3, 3].entries()) {
  const { name, price } = groceries.lines[place]!
  seed(ids.firstReturn + index, 1, {
    merchantId: groceries.merchantId,
    at: onDay(-1, `2${index % 2}:${index}5`),
    lines: [line(name, price)],
    returnOf: ids.full,
    hasNoInvoicing: true,
  })
}
seed(ids.firstReturn + 5, 3, { ...clothes, returnOf: ids.allReturned, hasNoInvoicing: true })

for (const [index, basket] of [coffee, flowers, clothes].entries())
  seed(ids.firstUnclaimed + index, 1, { ...basket, memberId: undefined })
