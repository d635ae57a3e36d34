import { backEndAnswers } from '@/services/testing/backEnd'

import { countItemsBefore, withoutNote } from './carousel'
import { loadMixedTab } from './loadMixedTab'

const platform = { path: '/pages/platform/index', params: {} }

test('a tab keeps its order and drops what is gone; a deleted note takes nothing else with it', async () => {
  const calls = backEndAnswers([{ id: 5, title: '笔记', productName: '商品' }])
  const list = [
    { type: 'image', id: 5, title: '图片' },
    { type: 'products', id: 5, productInfo: { productId: 1, goodsId: 5 } },
    { type: 'content', id: 5 },
    { type: 'content', id: 6 },
    { type: 'content', id: 7, timer: [1, 2] as [number, number] },
    { type: 'coupon', id: 5 },
  ]
  const tab = await loadMixedTab({ list }, platform)
  expect(tab.items.map(({ title }) => title)).toEqual(['图片', '商品', '笔记'])
  expect(calls.map(({ line }) => line.split('?')[1]).sort()).toEqual(['goods_ids=5', 'ids=5,6&mode=PLATFORM'])

  const left = withoutNote([tab, tab], '5')
  expect(left[0]?.items.map(({ title }) => title)).toEqual(['图片', '商品'])
  expect(countItemsBefore(left, 1)).toBe(2)
})
