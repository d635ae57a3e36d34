import { afterSalesOn } from '../after-sale/records/afterSales'
import { couponBalanceOf } from '../coupons/records/balanceCoupons'
import { couponsOf } from '../coupons/records/coupons'
import { commissionBalanceOf } from '../distribution/records/commissions'
import type { Order } from '../orders/records/order'
import { ordersOf } from '../orders/records/orders'
import { balanceOf } from '../points/records/ledger'
import type { Domain } from '../wire'
import { memberOf, ownerOf } from './members'

const isSettled = ({ id, status }: Order) =>
  status === 'cancelled' || (status === 'received' && afterSalesOn(id).every(({ endedAt }) => endedAt))

/** What the app asks before it lets a member close the account. */
export const closing: Domain = (mall) => {
  mall.get('/NUBRA-ORDER/front/orders/mine/settled', (context) =>
    context.json(ordersOf(memberOf(context).id).every(isSettled)),
  )

  mall.get('/NUBRA-MEMBER/front/members/mine/assets', (context) => {
    const owner = ownerOf(context)
    const gold = balanceOf(owner, 'gold')
    const sources = couponsOf(owner.memberId, 'ENABLED').map(({ rule }) => rule.source)
    return context.json({
      withdrawal_account: commissionBalanceOf(owner.memberId).toFixed(2),
      point_amount: balanceOf(owner, 'points'),
      gold: gold ? { balance: gold } : null,
      member_coupon_count: sources.filter((source) => source === 'ONLINE').length,
      member_third_coupon_code_count: null,
      member_third_coupon_count: sources.filter((source) => source === 'OFFLINE').length,
      member_balance_coupon_amount: couponBalanceOf(owner.memberId),
      member_balance_coupon_alias: null,
      stored_value_card_account: balanceOf(owner, 'storedValue'),
    })
  })
}
