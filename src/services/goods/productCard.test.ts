import { FlashSaleStatus } from '@/common/enums/product'

import type { PagedResult, ServiceResponse } from '../client'
import { transformResponseMerchants } from '../merchants/merchantCard'
import { transformResponseGoods } from './productCard'

const found = <Hit>(result: unknown[]) =>
  ({ status: 200, data: { totalNum: result.length, result } }) as ServiceResponse<PagedResult<Hit>>

test('goods are as many as are for sale at the moment, and have a group price or none', () => {
  const hit = { productId: 5, goodsId: 51, availableStock: 90 }
  const response = transformResponseGoods(
    found([
      { ...hit, brand: { name: '山间' }, groupBuyingPrice: { value: 8 } },
      { ...hit, groupBuyingPrice: 0, flashSale: { status: FlashSaleStatus.NotStarted, inventory: 3 } },
      { ...hit, flashSale: { status: FlashSaleStatus.Started, inventory: 3 } },
    ]),
  )
  expect(response).toMatchObject({ status: 200, data: { totalNum: 3 } })
  expect(
    response.data.result.map(({ id, brand, goodsMvo: { stock, groupBuyingPrice } }) => [
      id,
      brand,
      stock,
      groupBuyingPrice,
    ]),
  ).toEqual([
    ['5', '山间', 90, { value: 8 }],
    ['5', '', 90, undefined],
    ['5', '', 3, undefined],
  ])
})

test('a merchant is listed once for each of its floors', () => {
  const floors = [
    { sid: 'a', name: 'F1', address: '101', sequence: 1 },
    { sid: 'b', name: 'F2', address: '201', sequence: 2 },
  ]
  const { data } = transformResponseMerchants(
    found([
      { id: 1, name: '山间咖啡', subsiteId: 3, floors },
      { id: 2, name: '南风书店', subsiteId: 3, floors: [] },
    ]),
  )
  expect(data.result.map((card) => [card.merchantId, card.subsiteId, card.sid, card.floorName])).toEqual([
    [1, '3', 'a', 'F1'],
    [1, '3', 'b', 'F2'],
    [2, '3', '', ''],
  ])
})
