import { backEndAnswers } from '../testing/backEnd'
import { getFavoriteMerchantsStatus } from './merchantFollow'

test('each merchant that is asked about has a key of its own', async () => {
  const calls = backEndAnswers([])
  await getFavoriteMerchantsStatus([3, 8])
  expect(calls.map(({ line }) => line)).toEqual([
    'GET /WEB-API/front/member/favorite_merchants/status?merchant_ids=3&merchant_ids=8',
  ])
})
