import type { Context } from 'hono'

import { refuse } from '../wire'
import type { Application, Buyer } from './records/invoices'

type Texts = Partial<Record<string, string | null>>

/** A title, or the buyer of an application. */
export function buyerOf(sent: Texts = {}): Buyer {
  const text = (key: string) => sent[key] || undefined
  const type = (sent.invoice_title_type ?? sent.type) === 'COMPANY' ? 'COMPANY' : 'PERSONAL'
  if (type === 'COMPANY' && !/^[0-9A-Z]{15,20}$/.test(sent.tax_no ?? ''))
    refuse(20005, '纳税人识别码应为 15 至 20 位数字或大写字母')
  return {
    type,
    name: text('name') ?? refuse(20004, '发票抬头不能为空'),
    taxNo: text('tax_no'),
    address: text('address'),
    phone: text('phone'),
    bank: text('bank'),
    bankAccount: text('bank_account'),
    email: text('email'),
  }
}

export async function applicationOf(context: Context): Promise<Application> {
  const sent = await context.req.json()
  return { invoiceType: sent.invoice_type, content: sent.content, buyer: buyerOf(sent.buyer) }
}

/** The invoice that was chosen at the checkout, if one was. */
export const applicationAtCheckout = (sent?: Texts): Application | undefined =>
  sent?.title
    ? {
        invoiceType: sent.new_invoice_type ?? undefined,
        content: sent.invoice_content ?? undefined,
        buyer: buyerOf({
          ...sent,
          name: sent.title,
          type: sent.title_type,
          tax_no: sent.tax_payer_identification_code,
        }),
      }
    : undefined
