import {
  InvoiceApplyParamsType,
  InvoiceConfigType,
  InvoiceContentType,
  InvoiceStatus,
  InvoiceType,
} from '@/common/enums/invoice'
import { PageConfigOrderType } from '@/common/enums/setting'
import type { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Answer } from '@/services/client'
import {
  postInvoiceCarparkInvoices,
  postInvoiceInvoicesById,
  putInvoiceInvoicesById,
} from '@/services/invoices/carparkInvoice'
import {
  type InvoiceForm,
  postFrontInvoiceOrders,
  postInvoiceFrontInvoiceOrdersById,
  putInvoiceFrontInvoiceOrdersById,
} from '@/services/invoices/invoice'
import {
  getFrontInvoicesMine,
  getInvoiceConfig,
  getInvoiceDetailByOriginalInvoiceId,
  type MemberInvoice,
} from '@/services/invoices/memberInvoice'
import {
  getPosReceiptInvoicesMine,
  postReceiptsInvoice,
  postScanCodeForInvoicing,
  putReceiptsInvoice,
} from '@/services/receipts/posReceipt'
import { orNothing } from '@/session/orNothing'
import { getState } from '@/store/store'

import type { FormStart } from '../../form/InvoiceEditor'
import { buyerValuesOf, type InvoiceValues, tidyBuyer } from '../../form/invoiceValues'
import { getLatestInvoice } from '../../form/startingPoints'
import { businessKinds } from '../my-invoice/businessKinds'

const { Apply, MakeUp, Scan, Change, ChangeFailAply, Edit } = InvoiceApplyParamsType

type Query = ReturnType<typeof usePageQuery<'/subpackages/invoice/pages/invoice-apply/index'>>

export const successTexts: Partial<Record<string, string>> = {
  [Apply]: '申请开票成功',
  [MakeUp]: '申请开票成功',
  [Scan]: '申请开票成功',
  [Change]: ' 申请换开成功',
  [ChangeFailAply]: ' 申请换开成功',
  [Edit]: '修改发票成功',
}

interface ApplicationStart extends FormStart {
  /** The invoice that the values come from. */
  invoice?: MemberInvoice | null
}

export const isFirstApplication = (type?: string) => type === Apply || type === MakeUp || type === Scan

/** A first application does without what cannot be loaded. A later one would overwrite the invoice with it. */
export async function loadApplicationStart(query: Query): Promise<ApplicationStart> {
  const type = query.configType as InvoiceConfigType
  const subsiteId = query.subsiteId || (getState().subsite.entity?.id ?? '')
  const merchantId = (type === InvoiceConfigType.Goods && query.merchantId) || undefined
  const isFirst = isFirstApplication(query.type)
  const ask = <Value>(load: () => Promise<Value>) => (isFirst ? orNothing(load) : load())
  const [config, invoice] = await Promise.all([
    ask(() => getInvoiceConfig({ type, subsiteId, merchantId }).then(({ data }) => data)),
    ask(() =>
      query.id ? getInvoiceDetailByOriginalInvoiceId(query.id).then(({ data }) => data) : getLatestInvoice(),
    ),
  ])
  // Without a list of what is allowed, an invoice keeps its content.
  const usual = (query.id && invoice?.content) || InvoiceContentType.ProductCategory
  const contents = config?.contents?.length ? config.contents : [usual]
  const keptContent = query.id ? contents.find((content) => content === invoice?.content) : undefined
  return {
    invoice,
    values: {
      ...buyerValuesOf(invoice?.buyer),
      // The form offers no other type, whatever the member's last invoice was.
      invoiceType: (!isFirst && invoice?.invoiceType) || InvoiceType.Normal,
      content: keptContent ?? contents[0]!,
    },
    contents,
    isEmailRequired:
      query.openInvoiceCurrentTabType === PageConfigOrderType.Order && !!config?.invoicingEmailRequired,
  }
}

/** Sends the form to the service that its mode and its kind of business belong to. */
export function sendApplication(query: Query, values: InvoiceValues): Answer {
  const { type, configType, id = '', orderId, posReceiptNo = '', subsiteId = '' } = query
  const form: InvoiceForm = {
    invoiceType: values.invoiceType,
    buyer: { ...tidyBuyer(values), invoiceTitleType: values.titleType },
    content: values.content,
  }
  const isGoods = configType === InvoiceConfigType.Goods
  const isReceipt = configType === InvoiceConfigType.PosReceipt

  if (isFirstApplication(type)) {
    const first = { ...form, orderId, orderIds: query.orderIds ? query.orderIds.split(',') : [] }
    if (type === Scan) return postScanCodeForInvoicing({ ...first, posReceiptNo, subsiteId })
    if (isReceipt) return postReceiptsInvoice({ ...first, orderId: orderId ?? '' })
    return isGoods ? postFrontInvoiceOrders(first) : postInvoiceCarparkInvoices(first)
  }

  // The invoice of a goods order is found by the order.
  const ofOrder = { ...form, id: orderId ?? '' }
  const ofInvoice = { ...form, id, orderId }
  if (isReceipt) return putReceiptsInvoice({ ...ofInvoice, orderId: orderId ?? '' })
  if (type === Change)
    return isGoods ? postInvoiceFrontInvoiceOrdersById(ofOrder) : postInvoiceInvoicesById(ofInvoice)
  return isGoods ? putInvoiceFrontInvoiceOrdersById(ofOrder) : putInvoiceInvoicesById(ofInvoice)
}

const hasInvoice = (status?: InvoiceStatus | null) =>
  status === InvoiceStatus.NotInvoiced ||
  status === InvoiceStatus.Invoicing ||
  status === InvoiceStatus.Invoiced

/** Whether the back end has got an application. `known` is the invoice that the form began with. */
export async function hasArrived(query: Query, known?: MemberInvoice | null) {
  const { type, id, configType, orderId, orderIds = orderId, posReceiptNo } = query
  const latest = { page: 1, perPage: 10 }
  if (type === Scan) {
    const { data } = await getPosReceiptInvoicesMine(latest)
    return data.result.some(
      (row) => row.posReceiptNo === posReceiptNo && hasInvoice(row.invoice?.invoiceStatus),
    )
  }
  if (id && !isFirstApplication(type)) {
    const { data } = await getInvoiceDetailByOriginalInvoiceId(id)
    return data.id !== known?.id || data.status !== known.status
  }
  const orderType = businessKinds.find((kind) => kind.configType === configType)?.type
  const { data } = await getFrontInvoicesMine({ ...latest, orderType })
  return data.result.some(
    (invoice) =>
      hasInvoice(invoice.status) &&
      // An order that has had an invoice before can be given another one.
      String(invoice.id) !== id &&
      orderIds
        ?.split(',')
        .every((wanted) => invoice.relationOrderIds?.some((covered) => String(covered) === wanted)),
  )
}
