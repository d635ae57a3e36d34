import { transformFrontGoodsToProduct } from './feedProduct'

test('a found product can be shown before its detail is there', () => {
  const product = transformFrontGoodsToProduct({
    id: 1,
    name: '枫叶书签',
    pic: 'bookmark.png',
    goodsMvo: { id: 11, salesPrice: { value: 12 } },
  })
  const goods = { id: '11', salesPrice: 12, marketPrice: undefined, subsiteId: '' }
  expect(product).toMatchObject({ good: goods, goods: [goods], pictures: [{ url: 'bookmark.png' }] })
})
