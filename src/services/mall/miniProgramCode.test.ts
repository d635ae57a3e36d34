import { backEndAnswers } from '../testing/backEnd'
import {
  getBargainActivityJhCode,
  getInviteJhCode,
  getOpenBoxActivityJhCode,
  getProductJhCode,
} from './miniProgramCode'

const queryOf = (line = '') => new URL(line.slice('GET '.length), 'https://mall.example').searchParams

test.each([
  [() => getOpenBoxActivityJhCode({ id: 5, subsiteId: 2 }), 'id=5&s=2'],
  [() => getOpenBoxActivityJhCode({ id: 5, helpMemberId: 9, subsiteId: 2 }), 'id=5&u=9&s=2'],
  [() => getInviteJhCode({ shareCode: 'k7' }), '&sc=k7'],
  [() => getInviteJhCode({}), ''],
])('%s leads to the scene %s', async (getCode, scene) => {
  const calls = backEndAnswers()
  await getCode()
  expect(queryOf(calls[0]?.line).get('scene')).toBe(scene)
})

test("a distributor's code of a product says so", async () => {
  const calls = backEndAnswers()
  await getProductJhCode({ productId: 5, goodsId: 51 })
  await getProductJhCode({ productId: 5, distributionMemberId: 9 })
  const queries = calls.map(({ line }) => queryOf(line))
  expect(queries.map((query) => query.get('type'))).toEqual(['PRODUCT_DETAIL', 'DISTRIBUTION_GOODS'])
  expect(queries.map((query) => JSON.parse(query.get('scene') ?? ''))).toEqual([
    { productId: 5, goodsId: 51 },
    { productId: 5, distributionMemberId: 9, distributionMemberIdentity: 'DISTRIBUTOR' },
  ])
})

test('the code of a bargain holds only what is known', async () => {
  const calls = backEndAnswers()
  await getBargainActivityJhCode({ id: 5, bid: 7, subsiteId: 2 })
  await getBargainActivityJhCode({ id: 5, subsiteId: 0 })
  expect(calls.map(({ line }) => JSON.parse(queryOf(line).get('scene') ?? ''))).toEqual([
    { id: 5, bid: 7, s: 2 },
    { id: 5 },
  ])
})
