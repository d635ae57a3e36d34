import type { Examples } from '../../scripts/pages/example'

const centre = '/subpackages/invoice/index'
const page = (name: string, query = '') => `/subpackages/invoice/pages/${name}/index${query && `?${query}`}`
const ofGoods = (id: number) => page('invoice-detail', `id=${id}&orderId=${id - 3300}&configType=GOODS`)
const taps = (...texts: string[]) => texts.map((tap) => ({ tap }))

export const examples: Examples = [
  centre,
  { address: centre, steps: taps('换开发票') },
  { address: centre, steps: taps('抬头管理') },
  page('open-invoice'),
  { address: page('open-invoice'), steps: taps('停车缴费', '本页全选') },
  { address: page('open-invoice'), steps: taps('购物小票') },
  page('my-invoice'),
  { address: page('my-invoice', 'invoiceOrderType=PARKING'), steps: taps('筛选：停车缴费发票') },
  { address: page('my-invoice'), steps: taps('筛选：开票时间', '2024') },
  page('invoice-apply', 'type=Edit&id=9003&orderId=5703&configType=GOODS'),
  {
    address: page('invoice-apply', 'type=Edit&id=9003&orderId=5703&configType=GOODS'),
    steps: taps('单位名称'),
  },
  { address: page('invoice-apply', 'type=Apply&orderId=5001&configType=GOODS'), steps: taps('发票须知') },
  { address: page('invoice-checkout'), from: '/subpackages/my-checkout/index', steps: taps('发票') },
  ...[9001, 9003, 9005, 9006, 9007, 9008].map(ofGoods),
  { address: ofGoods(9001), steps: taps('发送邮箱') },
  page('invoice-detail', 'id=&orderId=5001&configType=GOODS'),
  page('invoice-detail', 'id=9021&configType=SERVICE'),
  page('invoice-detail', 'id=9041&orderId=3&configType=POS_RECEIPT'),
  page('parking-orders', 'ids=5850,5851'),
  { address: page('invoice-preview'), from: ofGoods(9001), steps: taps('点击预览') },
  page('invoice-rules'),
  page('invoice-history'),
  page('title-list'),
  page('invoice-title', 'type=Edit&id=951'),
  page('invoice-title', 'type=Add'),
]
