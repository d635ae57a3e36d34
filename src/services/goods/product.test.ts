import { backEndAnswers } from '../testing/backEnd'
import { getNUBRAFrontProducts } from './product'

test('a product comes from the mall that was asked for, its specifications in order', async () => {
  const calls = backEndAnswers({
    specifications: [{ attributeId: '10' }, { attributeId: 9 }, {}],
  })
  const { data } = await getNUBRAFrontProducts({ id: 5, goodsId: 51, subsiteId: 3 })
  expect(data?.specifications).toEqual([{}, { attributeId: 9 }, { attributeId: '10' }])
  expect(calls).toMatchObject([
    { line: 'GET /NUBRA-PRODUCT/front/v2/products/5?id=5&goods_id=51', headers: { subsiteId: '3' } },
  ])
  expect(calls[0]?.headers).not.toHaveProperty('merchantId')
})
