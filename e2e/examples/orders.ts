import type { Examples } from '../../scripts/pages/example'

const detail = (orderId: number) => `/subpackages/order-detail/index?orderId=${orderId}`

export const examples: Examples = [
  '/subpackages/my-orders/index?type=0',
  '/subpackages/my-orders/index?type=2',
  '/subpackages/order-manage/index',
  '/subpackages/order-manage/index?tab=ORDER&type=STOCKOUT',
  '/subpackages/order-manage/pages/stored-value-card-orders/index',
  '/subpackages/order-manage/pages/deposit-orders/index',
  '/subpackages/order-manage/pages/deposit-order-info/index?id=5602',
  '/subpackages/order-manage/pages/deposit-order-info/index?id=5605',
  { address: detail(5301), steps: [{ tap: '展开' }] },
  { address: detail(5302), steps: [{ tap: '自提码' }] },
  { address: detail(5310), steps: [{ tap: '联系客服' }] },
  { address: detail(5311), steps: [{ tap: '更多' }] },
  { address: detail(5303), steps: [{ tap: '红包' }] },
  { address: detail(5311), steps: [{ tap: '售后审核中' }] },
  ...[5007, 5008, 5304, 5305, 5306, 5307].map(detail),
  '/subpackages/my-logistics-detail/index?id=5301',
  '/subpackages/my-logistics-detail/index?id=5005',
  '/subpackages/trade-result/index?orderId=5001&hideComment=false',
]
