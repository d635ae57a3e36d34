import type { Domain } from '../wire'
import { paymentReceipts, payReceipt, receiptOfOrderNumber } from './records/paymentReceipts'

function receiptInPath(path: string) {
  const query = new URLSearchParams(path.slice(path.indexOf('?') + 1))
  const named = paymentReceipts.find(({ id }) => String(id) === query.get('paymentReceiptId'))
  const orderNo = /"orderNo":"(\w+)"/.exec(query.get('toPayParam') ?? '')?.[1]
  return named ?? receiptOfOrderNumber(orderNo ?? query.get('orderNumber') ?? '')
}

/** What the acquirer and WeChat tell a mall once money has come. Here the app's stand-ins for them do. */
export const standIns: Domain = (mall) => {
  mall.post('/stand-ins/acquirer/paid', async (context) => {
    const { orderNo, paymentMode } = await context.req.json()
    payReceipt(receiptOfOrderNumber(orderNo), paymentMode)
    return context.body(null, 204)
  })

  mall.post('/stand-ins/mini-program/paid', async (context) => {
    payReceipt(receiptInPath(await context.req.text()), 'WECHAT_MINI_PROGRAM_PAY')
    return context.body(null, 204)
  })
}
