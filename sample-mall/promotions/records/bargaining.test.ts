import { recordHelp } from '../../campaigns/records/helps'
import { priceOfPurchase } from '../../checkout/records/purchases'
import { memberIds } from '../../member/memberIds'
import { addMember } from '../../member/members'
import { cancelOrder, placeOrders } from '../../orders/records/orders'
import { bargainById, beginBargaining, purchaseOfBargain, reachedPriceOf, statusOf } from './bargaining'
import { bargainIds } from './bargains'

const activityId = bargainIds.running
const bargain = bargainById(activityId)

test('the bargain price is for whom friends have helped, for one piece and one order', () => {
  const { id } = addMember('13700004311', '许棠')
  const own = beginBargaining(id, activityId, 1)
  const help = (helperId: number) => recordHelp({ kind: 'BARGAIN', activityId, sharerId: id, helperId })
  const buy = () => {
    const { goods, quantity, price, onOrdered } = purchaseOfBargain(id, activityId)
    const order = placeOrders(id, [{ lines: [{ goodsId: goods.id, quantity, price }] }]).orders[0]!
    onOrdered?.(order.id)
    return order
  }

  help(memberIds.guBei)
  expect(reachedPriceOf(own)).toBe(184)
  expect(() => help(memberIds.guBei)).toThrow('您已经为TA助力过了')
  expect(() => help(id)).toThrow('不能为自己助力哦')
  expect(buy).toThrow('砍价成功后才能以砍价价购买')
  // Whoever only says that it is a bargain pays the usual price.
  expect(priceOfPurchase(id, { goods: own.goods, quantity: 1, orderType: 'BARGAIN' }).value).toBe(269)

  help(memberIds.suXiaoman)
  expect(() => help(memberIds.creator)).toThrow('好友已砍价成功')
  const { sold } = bargain
  const order = buy()
  expect([order.lines[0]!.amount, bargain.sold, statusOf(own)]).toEqual([99, sold + 1, 'FINISH'])
  expect(buy).toThrow('砍价成功后才能以砍价价购买')

  cancelOrder(order)
  expect([bargain.sold, statusOf(own)]).toEqual([sold, 'SUCCESS'])
  expect(buy().lines[0]!.amount).toBe(99)
})
