import { InvoiceApplyParamsType, InvoiceStatus } from '@/common/enums/invoice'
import type { InvoiceOrder } from '@/services/invoices/invoice'

import { isBeforeSigning } from '../isBeforeSigning'

const { NotInvoiced, Invoicing, Invoiced, InvoicingFailed, Changing, Changed, ChangingFailed } = InvoiceStatus
const { Change, ChangeFailAply, Edit, MakeUp } = InvoiceApplyParamsType

export enum InvoiceCenterNavigatorType {
  All = 'ALL',
  Change = 'CHANGE',
  ChangedRecord = 'CHANGED_RECORD',
  Title = 'TITLE',
}

export type ListTab = Exclude<InvoiceCenterNavigatorType, InvoiceCenterNavigatorType.Title>

type Action = 'toDetail' | 'changeApply' | 'changeFiledApply' | 'editOne' | 'editTwo'

const changes = { changeApply: [Invoiced, Changed], changeFiledApply: [ChangingFailed] }

/** The statuses that allow an action, tab by tab. */
const btnController: Record<ListTab, Partial<Record<Action, InvoiceStatus[]>>> = {
  [InvoiceCenterNavigatorType.All]: {
    toDetail: [Invoicing, Invoiced, Changing, Changed, InvoicingFailed, ChangingFailed, NotInvoiced],
    ...changes,
    editOne: [NotInvoiced],
    editTwo: [InvoicingFailed],
  },
  [InvoiceCenterNavigatorType.Change]: { toDetail: [Invoiced, Changed, ChangingFailed], ...changes },
  [InvoiceCenterNavigatorType.ChangedRecord]: { toDetail: [Changing, Changed] },
}

const isBtnShow = ({ invoice }: InvoiceOrder, tab: ListTab, action: Action) =>
  !!invoice?.status && !!btnController[tab][action]?.includes(invoice.status)

export const leadsToDetail = (row: InvoiceOrder, tab: ListTab) =>
  row.invoice ? isBtnShow(row, tab, 'toDetail') : !!row.order.canApplyInvoice

/** A button without a mode opens the detail; the others open the form. */
export function getCentreButtons(row: InvoiceOrder, tab: ListTab) {
  const { order, invoice } = row
  const allows = (action: Action) => isBtnShow(row, tab, action)
  const isAll = tab === InvoiceCenterNavigatorType.All
  const isChangeable = invoice?.canChange && order.changeInvoiceAmount
  const isEditable = (allows('editOne') && isBeforeSigning(order)) || allows('editTwo')
  const hasDetail = leadsToDetail(row, tab) && (isAll || invoice)
  const buttons: [isShown: unknown, label: string, mode?: InvoiceApplyParamsType][] = [
    [allows('changeApply') && isChangeable, '申请换开', Change],
    [allows('changeFiledApply') && isChangeable, '申请换开', ChangeFailAply],
    [isEditable && order.invoiceAmount, '修改发票', Edit],
    [isAll && hasDetail && order.canApplyInvoice, '申请补开', MakeUp],
    [hasDetail, '查看详情'],
  ]
  return buttons.filter(([isShown]) => isShown).map(([, label, mode]) => ({ label, mode }))
}
