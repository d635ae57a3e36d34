import { GoodsListPriceType } from '@/common/enums/product'
import type { ProductCard } from '@/services/goods/productCard'

import { getMaxQuantity, judgeQuantity } from './quantityRules'

type Offer = ProductCard['goodsMvo']

const offer = (more: Partial<Offer>): Offer => ({
  id: 1,
  productId: 1,
  name: '',
  stock: 10,
  salesPrice: { value: 5 },
  ...more,
})

test.each([
  [{ limitQuantity: 0 }, 11, 'ignore'],
  [{ limitQuantity: 0 }, 10, 'send'],
  [{ limitQuantity: 3 }, 4, 'ignore'],
  [{ limitQuantity: 3 }, 3, 'send'],
  [{ minimumOrderQuantity: 2 }, 2, 'send'],
  [{ minimumOrderQuantity: 2 }, 1, 'remove'],
  [{}, 0, 'remove'],
  [{ stock: null }, 3, 'send'],
])('with %j, a quantity of %i: %s', (rules, quantity, verdict) => {
  expect(judgeQuantity(offer(rules), quantity)).toBe(verdict)
})

const flashPrice = { value: 5, priceType: GoodsListPriceType.TimeLimit }

test.each([
  [{ limitQuantity: 500, stock: 300 }, 200],
  [{ limitQuantity: 0, stock: 300 }, 300],
  [{ salesPrice: flashPrice }, 1],
  [{ salesPrice: flashPrice, activityTags: [{ code: 'GROUP', description: '2人团' }] }, 10],
])('with %j the stepper goes up to %i', (rules, most) => {
  expect(getMaxQuantity(offer(rules))).toBe(most)
})
