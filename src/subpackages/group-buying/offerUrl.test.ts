import { offerUrl } from './offerUrl'

const goodsList = [
  { goodsId: 1, price: 12 },
  { goodsId: 2, price: 9.9 },
]

test.each([
  [9.9, goodsList, 'productId=7&goodsId=2'],
  [5, goodsList, 'productId=7&goodsId=1'],
  [5, [], 'productId=7'],
  [5, null, 'productId=7'],
])('an offer of %d with the goods %j opens %s', (price, list, query) => {
  expect(offerUrl({ productId: 7, price, goodsList: list })).toBe(
    `/subpackages/product-detail/index?${query}`,
  )
})
