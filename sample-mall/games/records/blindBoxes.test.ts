/*
 * Checks how long a drawn box is held and what ordering it twice does. The tests go through the
 * same steps as a purchase: draw, ask for the purchase, place the order, then report its id.
 */
import { minutes } from '../../clock'
import { addMember } from '../../member/members'
import { placeOrders } from '../../orders/records/orders'
import { blindBoxById, drawBox, heldOrPaid, mayDraw, purchaseOfBox } from './blindBoxes'
import { blindBoxIds } from './gameIds'

const box = blindBoxById(blindBoxIds.running)

function orderHeldBox(memberId: number) {
  const { goods, price, onOrdered } = purchaseOfBox(memberId, box.id)
  const order = placeOrders(memberId, [{ lines: [{ goodsId: goods.id, quantity: 1, price }] }]).orders[0]!
  // This ties the order to the held box; without it, the second order would find nothing to
  // cancel.
  onOrdered?.(order.id)
  return order
}

afterEach(() => jest.useRealTimers())

test('a box that is ordered again holds the same goods, and only the new order waits', () => {
  const member = addMember('13700001341', '周晴')
  drawBox(box, member, 1)
  const [first, second] = [orderHeldBox(member.id), orderHeldBox(member.id)]
  expect([first.status, second.status]).toEqual(['cancelled', 'unpaid'])
  expect(second.lines[0]!.goods).toBe(first.lines[0]!.goods)
})

test('unpaid boxes count towards the limit until they go back after three minutes', () => {
  const member = addMember('13700001342', '沈一')
  for (let count = 0; count < 3; count++) drawBox(box, member, 1)
  expect(mayDraw(box, member)).toBe(false)
  // The draws carry the real time, so the clock is moved past their three minutes afterwards.
  jest.useFakeTimers({ now: Date.now() + minutes(3) + 1 })
  expect(mayDraw(box, member)).toBe(true)
  expect(heldOrPaid(box, member.id)).toEqual([])
})
