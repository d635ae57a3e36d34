import { getCurrentInstance } from '@/platform/navigation/router'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch } from '@/store/store'

import { backEndAnswers } from '../testing/backEnd'
import {
  getFrontCollageGoods,
  getFrontGoodsBasicInfos,
  getFrontGoodsBasicInfosV2,
  getFrontValidatorsGoods,
} from './shelfGoods'

jest.mock('@/platform/navigation/router')

test.each([
  [
    '/pages/platform/index',
    [
      'GET /NUBRA-PRODUCT/front/goods/basic_infos?goods_ids=51',
      'GET /GROUP-BUYING/public/group_buying_rules/goods/validate?goods_ids=51&page_type=PLATFORM_INDEX',
      'GET /WEB-API/front/validators/goods?ids=51',
    ],
  ],
  [
    '/pages/home/index',
    [
      'GET /NUBRA-PRODUCT/front/goods/basic_infos?product_ids=5&subsite_id=3',
      'GET /GROUP-BUYING/public/group_buying_rules/goods/validate?goods_ids=51',
      'GET /WEB-API/front/validators/product?ids=5',
    ],
  ],
])('on %s a shelf asks for its goods by what is known there', async (path, lines) => {
  jest.mocked(getCurrentInstance).mockReturnValue({ router: { path } } as never)
  dispatch({ type: SUBSITE_SAVE, payload: { id: 3, subsiteName: '' } })
  const calls = backEndAnswers([])
  await getFrontGoodsBasicInfos(51, 5)
  await getFrontCollageGoods(51)
  await getFrontValidatorsGoods(51, 5)
  expect(calls.map(({ line }) => line)).toEqual(lines)
})

test('only products are asked for in a mall', async () => {
  dispatch({ type: SUBSITE_SAVE, payload: { id: 3, subsiteName: '' } })
  const calls = backEndAnswers([])
  await getFrontGoodsBasicInfosV2({ goodsIds: '51,52' })
  await getFrontGoodsBasicInfosV2({ productIds: '5,6' })
  expect(calls.map(({ line }) => line)).toEqual([
    'GET /NUBRA-PRODUCT/front/goods/basic_infos/v2?goods_ids=51,52',
    'GET /NUBRA-PRODUCT/front/goods/basic_infos/v2?product_ids=5,6&subsite_id=3',
  ])
})
