import { MEMBER_SAVE, type Member } from '@/store/slices/member'
import { dispatch } from '@/store/store'

import { backEndAnswers } from '../testing/backEnd'
import { CouponSelectStatus, getCarParksSubsiteById, postFrontCarparkCheckouts } from './carpark'

test("visitors and members ask for a mall's carpark, each in their own place", async () => {
  const calls = backEndAnswers({ moduleConfigs: [{ sequence: '10' }, { sequence: '2' }, { sequence: 1 }] })
  const { data } = await getCarParksSubsiteById(3)
  dispatch({ type: MEMBER_SAVE, payload: { id: 7 } as Member })
  await getCarParksSubsiteById(3)
  expect(calls.map(({ line }) => line)).toEqual([
    'GET /CARPARK/public/carparks/subsite/3?carousel_channel=NEW_FRONT_CLIENT',
    'GET /CARPARK/front/carparks/subsite/3?carousel_channel=NEW_FRONT_CLIENT',
  ])
  expect(data?.moduleConfigs?.map(({ sequence }) => sequence)).toEqual([1, '2', '10'])
})

test('a mall without a carpark answers with nothing', async () => {
  backEndAnswers(null)
  expect(await getCarParksSubsiteById(3)).toMatchObject({ data: null })
})

test.each([
  [undefined, 'MANUAL'],
  [CouponSelectStatus.System, 'SYSTEM'],
])('with %s, the coupons of a parking fee are chosen by %s', async (couponSelectStatus, expected) => {
  const calls = backEndAnswers({})
  await postFrontCarparkCheckouts({ carNumber: '浙A12345', usePointDiscount: false, couponSelectStatus })
  expect(calls[0]?.body).toMatchObject({ car_number: '浙A12345', coupon_select_status: expected })
})
