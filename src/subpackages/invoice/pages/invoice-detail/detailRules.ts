import { InvoiceApplyParamsType, InvoiceStatus } from '@/common/enums/invoice'
import { OrderStatus } from '@/common/enums/order'
import { getInvoiceStatusName } from '@/common/pure/invoiceTexts'
import type { InvoicedOrder } from '@/services/invoices/invoice'
import type { MemberInvoice } from '@/services/invoices/memberInvoice'

import { isBeforeSigning } from '../../isBeforeSigning'
import type { InvoiceCase } from './loadInvoiceCase'

const { NotInvoiced, Invoicing, Invoiced, InvoicingFailed, Changing, Changed, ChangingFailed } = InvoiceStatus
const { Apply, Change, ChangeFailAply, Edit } = InvoiceApplyParamsType

const expected = '预计可开票金额：'
const issued = { hint: '已开发票金额：', icon: 'icon_invoice_status_success.png' }
const failed = { hint: expected, icon: 'icon_invoice_status_fail.png' }

const headers: Partial<Record<InvoiceStatus, { hint: string; icon: string }>> = {
  [NotInvoiced]: { hint: expected, icon: 'icon_invoice_status.png' },
  [Invoiced]: issued,
  [Changed]: issued,
  [Invoicing]: { hint: expected, icon: 'icon_invoice_status_ing.png' },
  [Changing]: { hint: '预计可换开发票金额：', icon: 'icon_invoice_status_ing.png' },
  [InvoicingFailed]: failed,
  [ChangingFailed]: failed,
}

function getTip(status: InvoiceStatus, { invoice, order }: InvoiceCase) {
  if (status === NotInvoiced && isBeforeSigning(order))
    return { title: '温馨提示', text: '订单签收后48小时内开具' }
  if (status === InvoicingFailed || status === ChangingFailed)
    return { title: '开票失败原因', text: invoice?.result ?? '' }
  return undefined
}

export function getHeader(shown: InvoiceCase) {
  const { invoice, order } = shown
  const status = invoice?.status ?? NotInvoiced
  const amount = Number(invoice?.totalAmount) || Number(order?.invoiceAmount) || 0
  // Signing sets off an invoice that was asked for. An order without one has nothing under way.
  const isSetOff = invoice && status === NotInvoiced && order?.orderStatus === OrderStatus.SignedIn
  return {
    ...headers[status],
    name: getInvoiceStatusName(isSetOff ? Invoicing : status),
    amount,
    tip: amount ? getTip(status, shown) : undefined,
  }
}

const applying = ['订单提交', '订单完成', '开票完成']
const changing = ['订单提交', '财务处理', '开票完成']

type Progress = [names: string[], litCount: number]

const progresses: Partial<Record<InvoiceStatus, Progress>> = {
  [NotInvoiced]: [applying, 1],
  [Invoicing]: [applying, 2],
  [InvoicingFailed]: [applying, 2],
  [Invoiced]: [applying, 3],
  [Changing]: [changing, 2],
  [ChangingFailed]: [changing, 2],
  [Changed]: [changing, 3],
}

function getProgress(status: InvoiceStatus, order?: InvoicedOrder): Progress {
  if (status !== NotInvoiced || !order) return progresses[status] ?? [[], 0]
  if (!Number(order.invoiceAmount)) return [applying.slice(0, 2), 2]
  return [applying, isBeforeSigning(order) ? 1 : 2]
}

export function getSteps(status: InvoiceStatus, order?: InvoicedOrder) {
  const [names, litCount] = getProgress(status, order)
  return names.map((name, index) => ({ name, isLit: index < litCount }))
}

/** A button without a mode sends the invoice by e-mail; the others open the form. */
export function getDetailButtons({ invoice, order }: InvoiceCase, isGoods: boolean) {
  if (isGoods && !order) return []
  const status = invoice?.status
  const isIssued = status === Invoiced || status === Changed
  const isChangeable = invoice?.canChange && (!order || Number(order.changeInvoiceAmount))
  const hasAmount = !order || Number(order.invoiceAmount)
  const isEditable = status === InvoicingFailed || (status === NotInvoiced && isBeforeSigning(order))
  const buttons: [isShown: unknown, label: string, mode?: InvoiceApplyParamsType][] = [
    [!invoice && order && hasAmount, '申请补开', Apply],
    [isIssued && isChangeable, '申请换开', Change],
    [status === ChangingFailed && isChangeable, '申请换开', ChangeFailAply],
    [isEditable && hasAmount, '修改发票', Edit],
    [isIssued, '发送邮箱'],
  ]
  return buttons.filter(([isShown]) => isShown).map(([, label, mode]) => ({ label, mode }))
}

/** None while a new invoice is on its way: the old pictures no longer hold. */
export const getPictures = ({ status, files }: MemberInvoice) =>
  status === Changing || status === Invoicing || status === ChangingFailed
    ? []
    : (files ?? []).flatMap(({ type, url }) => (url && type !== 'PDF' ? [url] : []))
