import { GoodsListPriceType } from '@/common/enums/product'
import type { ProductCard } from '@/services/goods/productCard'

import { getShownPrices, getShownTags } from './getEstimateInfo'

const offer = (more: object, priceType = GoodsListPriceType.Sales) =>
  ({ salesPrice: { value: 99, priceType }, marketPrice: { value: 129 }, ...more }) as ProductCard['goodsMvo']

const estimate = (estimatedPrice: number) => ({ goodsEstimatePrice: { estimatedPrice } })
const memberPrice = { memberCardLevelDiscount: { memberCardDiscountPrice: '90' } }
const group = { groupBuyingPrice: { value: 70 } }
const { Promotion, TimeLimit } = GoodsListPriceType

test.each([
  ['a plain price', offer({}), [99, 129, '', false]],
  ['no market price', offer({ marketPrice: null }), [99, 0, '', false]],
  ['a flash sale', offer({}, TimeLimit), [99, 129, '秒杀价', false]],
  ['an exact reduction', offer({ originalPrice: 99.3 }, Promotion), [99, 129, '直降0.3', false]],
  ['a promotion without its earlier price', offer({ originalPrice: null }, Promotion), [99, 129, '', false]],
  ['an estimate, over any other label', offer(estimate(80), TimeLimit), [80, 99, '预估价', true]],
  ['an estimate of 0', offer(estimate(0)), [99, 129, '', false]],
  ['a member price', offer({ ...memberPrice, goodsEstimatePrice: null }), [90, 99, '会员价', true]],
  [
    'a member price beside a useless estimate',
    offer({ ...memberPrice, ...estimate(99) }),
    [99, 129, '', false],
  ],
  ['a group price, which hides the estimate', offer({ ...group, ...estimate(80) }), [70, 99, '', false]],
])('a card shows %s', (_, goods, [salesPrice, marketPrice, suffix, hideLine]) => {
  expect(getShownPrices(goods)).toEqual({ salesPrice, marketPrice, suffix, hideLine })
})

test("the price's tag follows the server's, of which bargains and empty ones are left out", () => {
  const activityTags = [
    { code: 'BARGAIN', description: '砍价' },
    { code: 'RULE', description: '' },
    { code: 'RULE', description: '满减' },
  ]
  const tags = getShownTags(offer({ activityTags }, TimeLimit))
  expect(tags.map(({ description }) => description)).toEqual(['满减', '秒杀'])
})
