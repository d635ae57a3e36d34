import { offerIds } from '../../sample-mall/points/records/offers'
import type { Examples } from '../../scripts/pages/example'

const offer = (id: number) => `/subpackages/credit-shop/pages/credit-shop-details/index?saleRuleId=${id}`

export const examples: Examples = [
  { address: '/subpackages/old-my-points/index', endsOn: '/subpackages/my-points/index' },
  '/subpackages/my-points/index',
  '/subpackages/my-points/index?subsiteId=2',
  '/subpackages/my-points/pages/points-instruction/index',
  '/subpackages/my-points/pages/parking-points/index',
  '/subpackages/my-gold/index',
  { address: '/subpackages/my-gold/index', steps: [{ tap: '枫叶币记录' }, { tap: '开始时间' }] },
  '/subpackages/my-gold/pages/gold-instruction/index?title=枫叶币',
  '/subpackages/my-gold/pages/gold-exchange/index?title=枫叶币',
  '/subpackages/my-gold/pages/group-gold-exchange/index',
  '/subpackages/annual-welfare/pages/balance/index',
  '/subpackages/my-value-card/pages/detail/index',
  { address: '/subpackages/my-value-card/pages/detail/index', steps: [{ tap: '储值余额说明' }] },
  '/subpackages/credit-shop/index',
  ...[
    offerIds.limited,
    offerIds.couponPackage,
    offerIds.levelPrices,
    offerIds.withReminder,
    offerIds.thin,
    offerIds.long,
  ].map(offer),
  `/subpackages/credit-shop/pages/credit-shop-checkout/index?goodsId=1811101&saleRuleId=${offerIds.limited}&quantity=1`,
  '/subpackages/point-exchange/index',
  { address: '/subpackages/point-exchange/index', steps: [{ tap: '立即兑换' }] },
  '/subpackages/point-exchange/pages/detail/index',
  '/subpackages/order-manage/index?tab=CREDIT_ESHOP&type=ALL',
]
