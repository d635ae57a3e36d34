import { memberOf } from '../member/members'
import { type Domain, paged } from '../wire'

export const memberInvoice: Domain = (mall) => {
  mall.get('/NUBRA-INVOICE/front/invoices/mine', (context) => {
    memberOf(context)
    return context.json(paged(context, []))
  })
}
