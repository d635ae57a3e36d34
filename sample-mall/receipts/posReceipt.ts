import { memberOf } from '../member/members'
import { type Domain, onTheWire, paged } from '../wire'
import { describeBill, describeTillReceipt } from './describeTillReceipt'
import {
  invoiceObstacleOf,
  tillNumberOf,
  tillOrderNumberOf,
  tillReceiptOf,
  tillReceiptsOf,
} from './records/tillReceipts'

export const posReceipt: Domain = (mall) => {
  mall.get('/NUBRA-POS-RECEIPT/front/pos_receipts/mine', (context) => {
    const number = context.req.query('pos_receipt_no')
    const receipts = tillReceiptsOf(memberOf(context).id).filter(
      (each) => !number || tillNumberOf(each) === number,
    )
    return context.json(onTheWire(paged(context, receipts.map(describeTillReceipt))))
  })

  mall.get('/NUBRA-POS-RECEIPT/front/pos_receipts/:id', (context) => {
    const member = memberOf(context)
    return context.json(onTheWire(describeBill(tillReceiptOf(member.id, context.req.param('id')), member)))
  })

  mall.get('/NUBRA-POS-RECEIPT/front/pos_receipts/:id/invoice', (context) => {
    const receipt = tillReceiptOf(memberOf(context).id, context.req.param('id'))
    const tips = invoiceObstacleOf(receipt)
    return context.json(
      onTheWire({
        status: !tips,
        tips,
        invoiceExtractionUrl: receipt.invoicePage,
        invoiceExtractionCode: receipt.invoicePage && tillOrderNumberOf(receipt).slice(-10),
      }),
    )
  })
}
