import { formatUnitPrice, listPricePieces, listRefundPieces } from './ticketPrices'

test.each([
  ['12.50', '200', '200积分+12.5元', '12.5元+200积分', '12.50元+200积分'],
  ['0.00', '100', '100积分', '100积分', '0.00元+100积分'],
  [null, 0, '', '0元', '0'],
])('%s yuan and %s points in an order, a registration and a refund', (money, points, ...texts) => {
  const inOrder = listPricePieces(money, points).join('')
  expect([inOrder, formatUnitPrice(money, points), listRefundPieces(money, points).join('')]).toEqual(texts)
})
