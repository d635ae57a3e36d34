import { ago, minutes } from '../../clock'
import { productIds } from '../../goods/records/productIds'
import { memberIds } from '../../member/memberIds'
import { line, seedOrder } from '../../orders/records/seedOrder'
import type { PaymentReceipt } from './paymentReceipts'

/** Unpaid orders of the first member, one for each road that a payment can take. */
export const unpaidOrderIds = { everyMode: 5501, failingCard: 5502, oneMode: 5503, noMode: 5504, group: 5505 }

function seedUnpaid(
  road: keyof typeof unpaidOrderIds,
  seed: Parameters<typeof seedOrder>[2],
  terms: Partial<PaymentReceipt>,
) {
  const id = unpaidOrderIds[road]
  const placedAt = ago(minutes(20 + (id % 100)))
  Object.assign(seedOrder(memberIds.linXia, 'unpaid', { id, placedAt, ...seed }).receipt, terms)
}

const hundredYuan = { lines: [line(productIds.sixtyYuan, 2)], promotionDiscount: 20 }
const limits = { minimumCash: 10, mostByCoupons: 20 }

seedUnpaid('everyMode', hundredYuan, {
  ...limits,
  modes: [
    'CHINA_UMS_WECHAT_APP_PAY',
    'CHINA_UMS_ALIPAY_APP_PAY',
    'WECHAT_MINI_PROGRAM_PAY',
    'BALANCE_CARD',
    'BALANCE_COUPON_PAY',
    'CHINA_MERCHANTS_BANK_TRANS_FER_PAY',
  ],
})
seedUnpaid('failingCard', hundredYuan, { ...limits, failingMode: 'BALANCE_CARD' })
seedUnpaid('oneMode', { lines: [line(2301)] }, { modes: ['CHINA_UMS_ALIPAY_APP_PAY', 'BALANCE_CARD'] })
seedUnpaid('noMode', { lines: [line(productIds.cheap)] }, { modes: ['BALANCE_CARD'] })
seedUnpaid('group', { type: 'groupBuying', lines: [line(productIds.twelveOpenGroups)], groupId: 4112 }, {})
